/** A card that a member has saved, or one entered for the payment at hand. */
export interface PaymentMethod {
  /** Only on this phone: "temp" for a card that isn't saved. */
  id?: string;
  /** Masked, without separators. */
  cardNumber?: string;
  expirationDate?: string;
  /** The gateway knows the card by this pair. */
  idUser?: string;
  tokenUser?: string;
  memberNumber?: number;
  /** In capitals, as the gateway writes it: "VISA". */
  cardBrand?: string;
  default?: boolean;
  default_x?: boolean;
  type?: string;
}

export interface CardInfo {
  /** Masked, in groups joined by "-". */
  pan?: string;
  expiryDate?: string;
  cardBrand?: string;
}

/** What became of the latest operation of a payment order. */
export interface TokenizedPayment {
  Response?: 'OK' | 'KO';
  IdUser?: string;
  TokenUser?: string;
  ErrorID?: string | number;
  /** In euros; 0 when a card was only entered. */
  AmountEur?: string | number;
  TransactionType?: string;
}

/** The gateway's answer to a charge. */
export interface PreauthResult {
  /** Set when the charge was refused. */
  errorCode?: string | number;
  amount?: string;
  currency?: string;
  methodId?: string;
  order?: string;
  /** Set when the charge was approved at once. */
  authCode?: string;
  /** Where the card's holder has to confirm the charge first. */
  challengeUrl?: string;
  idUser?: string;
  tokenUser?: string;
  cardCountry?: string;
  methodData?: unknown;
}

interface GatewayRequest {
  productDescription: string;
  order: string;
  /** In cents. */
  amount: string;
  idUser?: string;
  tokenUser?: string;
  terminal?: string;
}

export interface FormRequest extends GatewayRequest {
  operationType: number;
}

export interface ChargeRequest extends GatewayRequest {
  originalIp: string;
}

/** The answer to a change of the saved cards. */
export interface SavedCardAnswer {
  message?: string;
  code?: number;
}

/** What the back office keeps of a take-away or delivery order. */
export interface OrderDetail {
  Telefono?: string;
  Pedido?: {
    /** The commerce order's number. */
    IdPedido?: string;
    /** "DD/MM/YYYY HH:mm:ss", as is the next one. */
    FechaHoraPedido?: string;
    FechaHoraEntregaPedido?: string;
    Nombre_Usuario?: string;
    DatosDelivery?: { Observaciones?: string };
  };
}

/** The card gateway's operations; reads both ways. */
export enum OPERATION_TYPE_ENUM {
  EXECUTE_PURCHASE = 1,
  ADD_USER = 107,
  CREATE_SUBSCRIPTION = 9,
  EXECUTE_PURCHASE_TOKEN = 109,
  CREATE_SUBSCRIPTION_TOKEN = 110,
  EXECUTE_PURCHASE_RTOKEN = 114,
  CREATE_PREAUTHORIZATION = 3,
  PREAUTHORIZATION_CONFIRM = 6,
  PREAUTHORIZATION_CANCEL = 4,
  CREATE_PREAUTHORIZATION_TOKEN = 111,
  CREATE_PREAUTHORIZATION_RTOKEN = 117,
}
