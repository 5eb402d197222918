import {
  anything,
  flag,
  number,
  type ReadBy,
  type Reader,
  record,
  text,
} from '@/core/http/answers';

/** A number where it is one: 0 stands for no error. */
const errorCode: Reader<string | number> = sent => number(sent) ?? text(sent);

/** A card that a member has saved, or one entered for the payment at hand. */
export const paymentMethod = record({
  /** Only on this phone: "temp" for a card that isn't saved. */
  id: text,
  /** Masked, without separators. */
  cardNumber: text,
  expirationDate: text,
  /** The gateway knows the card by this pair. */
  idUser: text,
  tokenUser: text,
  memberNumber: number,
  /** In capitals, as the gateway writes it: "VISA". */
  cardBrand: text,
  default: flag,
  default_x: flag,
  type: text,
});
export type PaymentMethod = ReadBy<typeof paymentMethod>;

export const cardInfo = record({
  /** Masked, in groups joined by "-". */
  pan: text,
  expiryDate: text,
  cardBrand: text,
});
export type CardInfo = ReadBy<typeof cardInfo>;

/** What became of the latest operation of a payment order. */
export const tokenizedPayment = record({
  /** "OK" or "KO". */
  Response: text,
  IdUser: text,
  TokenUser: text,
  ErrorID: errorCode,
  /** In euros; 0 when a card was only entered. */
  AmountEur: number,
  TransactionType: text,
});
export type TokenizedPayment = ReadBy<typeof tokenizedPayment>;

/** The gateway's answer to a charge. */
export const preauthResult = record({
  /** Set when the charge was refused. */
  errorCode,
  amount: text,
  currency: text,
  methodId: text,
  order: text,
  /** Set when the charge was approved at once. */
  authCode: text,
  /** Where the card's holder has to confirm the charge first. */
  challengeUrl: text,
  idUser: text,
  tokenUser: text,
  cardCountry: text,
  methodData: anything,
});
export type PreauthResult = ReadBy<typeof preauthResult>;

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
export const savedCardAnswer = record({ message: text, code: number });
export type SavedCardAnswer = ReadBy<typeof savedCardAnswer>;

/** What the back office keeps of a take-away or delivery order. */
export const orderDetail = record({
  Telefono: text,
  Pedido: record({
    /** The commerce order's number. */
    IdPedido: text,
    /** "DD/MM/YYYY HH:mm:ss", as is the next one. */
    FechaHoraPedido: text,
    FechaHoraEntregaPedido: text,
    Nombre_Usuario: text,
    DatosDelivery: record({ Observaciones: text }),
  }),
});
export type OrderDetail = ReadBy<typeof orderDetail>;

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
