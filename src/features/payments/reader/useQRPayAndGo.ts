/*
 * Takes a person from a table's code to its bill. The text is parsed, the feature flag checked and
 * a bill that is already open dealt with; only then is the new ticket validated, its restaurant
 * loaded and the ticket started, before its screen replaces the reader. The promise resolves to a
 * message for the caller to show, or to undefined when it has navigated or nobody waits for the
 * result any more.
 */
import { useFeatureFlags } from '@/core/featureFlags';
import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';

import type { TicketProblem } from '../bills/records';
import { loadBillRestaurant } from '../bills/usePayAndGo';
import { useTickets } from '../bills/useTickets';
import type { BillPlace } from '../cards/charges';
import { readBill } from '../table/openBill';
import { ticketMessages } from '../table/useTicketCheck';
import { onParseURL } from './codes';
import { NO_RESTAURANT, type ReaderMessage } from './messages';

/**
 * Typed as a full record, so a new kind of `TicketProblem` without a message here fails to
 * compile.
 */
const problems: Record<TicketProblem, ReaderMessage> = {
  genericError: { ...ticketMessages.genericError, duduv: true },
  noPendingPayment: { ...ticketMessages.noPendingPayment, title: 'Enhorabuena!', duduv: true },
  noProducts: ticketMessages.noProducts,
};

/** Opens the bill of the table whose code was read, or tells why not. */
export function useQRPayAndGo() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { payAndGoFlag, onOpenModal: tellSwitchedOff } = useFeatureFlags();
  const { doomTicket, preTicketOnUnit, runTicketValidation, setTicketUnitID, startTicket } =
    useTickets();

  /** Whoever is moved to another table leaves a bill behind with nothing on it, or without them. */
  const hasLeft = async (open: BillPlace) => {
    const bill = await dispatch(readBill(open));
    if (bill.is === 'noProducts') await doomTicket();
    // Other results, a bill that can't be read among them, count as not having left, so a bill
    // that may still be owed isn't given up.
    return bill.is === 'noProducts' || bill.is === 'unlinked';
  };

  const qrPayAndGo = async (text: string): Promise<ReaderMessage | undefined> => {
    const { _brand: brand, _ceco: ceco, _unit: unit, _ticket: ticket, dataOk } = onParseURL(text);
    if (!dataOk) return NO_RESTAURANT;
    if (!payAndGoFlag.enable) {
      navigation.goBack();
      tellSwitchedOff(payAndGoFlag);
      return undefined;
    }
    const isAwaited = waitHere();

    const place = { brand, ceco, unit, ticket };
    const open = await preTicketOnUnit();
    // Ticket and unit both have to agree: bill 890 at unit 101 is not the one of a code for 890 at
    // unit 102. For the same table `hasLeft` isn't called at all, so even an emptied bill stays.
    const isOfTable = open?.ticket === ticket && open.unit === unit;
    if (open && (isOfTable || !(await hasLeft(open))))
      return pendingTicket(() => navigation.navigate(SCREEN_NAMES.INFO_ORDER, billAt(open)));
    if (!isAwaited()) return undefined;

    const problem = await runTicketValidation(place);
    if (problem) return problems[problem];
    await dispatch(loadBillRestaurant(ceco));
    // Checked again after the two waits above, so that no ticket is started for somebody who has
    // left the reader.
    if (!isAwaited()) return undefined;
    setTicketUnitID({ idTicket: ticket, idUnidad: unit });
    await startTicket({ ...place, isLinked: true });
    navigation.replace(SCREEN_NAMES.INFO_ORDER, billAt(place));
    return undefined;
  };
  return { qrPayAndGo };
}

const billAt = ({ brand, ticket, unit, ceco }: BillPlace) =>
  ({ source: 'pay&go', brand, ticket, unit, ceco }) as const;

const pendingTicket = (show: () => void): ReaderMessage => ({
  icon: 'dish',
  title: 'Espera',
  msg: 'Tienes un ticket pendiente, conoce el detalle aquí',
  extra: { title: 'Ver el detalle', onPress: show },
});
