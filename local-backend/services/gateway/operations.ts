import { type GatewayCard, seedGatewayCards } from '../../seeds/cards';

/** What was done under a payment order: a card entered, or charged. */
export type Operation = {
  type: 'card' | 'charge';
  cents: number;
  card?: GatewayCard;
  /** Set when it was refused. */
  errorId?: number;
};

/** A page of the gateway that the app was sent to. */
export type Visit = { order: string; urlOk: string; urlKo: string } & (
  | { kind: 'form' }
  | { kind: 'challenge'; card: GatewayCard; cents: number; isOver: boolean; isPaid?: boolean }
);

export const seedGateway = () => ({
  cards: seedGatewayCards(),
  visits: {} as Record<string, Visit>,
  /** By payment order, the latest one last. */
  operations: {} as Record<string, Operation[]>,
});

export type Gateway = ReturnType<typeof seedGateway>;

export const record = (gateway: Gateway, order: string, operation: Operation) => {
  (gateway.operations[order] ??= []).push(operation);
};

export const isPaid = ({ type, errorId }: Operation) => type === 'charge' && !errorId;

/**
 * The accepted charges of a payment order, as a ticket lists its payments. A ticket's `FormasPago`
 * are those of all orders that were tied to it.
 */
export const paymentsOf = ({ operations }: Gateway, order: string) =>
  (operations[order] ?? []).filter(isPaid).map(({ cents, card }) => ({
    Importe: cents / 100,
    Referencia: `${card?.pan.slice(-4)}#X#${order}`,
  }));
