import { useFeatureFlags } from '@/core/featureFlags';
import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import { getRestaurantByIdThunk } from '@/features/restaurants';

import { type TicketProblem, useTickets } from '../bills/useTickets';
import { ticketMessages } from '../table/useTicketCheck';
import { onParseURL } from './codes';
import { NO_RESTAURANT, type ReaderMessage } from './messages';

const problems: Record<TicketProblem, ReaderMessage> = {
  genericError: { ...ticketMessages.error, duduv: true },
  noPendingPayment: { ...ticketMessages.closed, title: 'Enhorabuena!', duduv: true },
  noProducts: ticketMessages.noProducts,
};

/** Opens the bill of the table whose code was read. */
export function useQRPayAndGo({
  onOpenModal,
  onCloseModal,
}: {
  onOpenModal: (message: ReaderMessage) => void;
  onCloseModal: () => void;
}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { payAndGoFlag, onOpenModal: tellSwitchedOff } = useFeatureFlags();
  const { preTicketOnUnit, runTicketValidation, setTicketUnitID, startTicket } = useTickets();

  const qrPayAndGo = async (text: string) => {
    const { _brand: brand, _ceco: ceco, _unit: unit, _ticket: ticket, dataOk } = onParseURL(text);
    if (!dataOk) return onOpenModal(NO_RESTAURANT);
    if (!payAndGoFlag.enable) {
      navigation.goBack();
      return void tellSwitchedOff(payAndGoFlag);
    }
    const isAwaited = waitHere();

    const open = await preTicketOnUnit(held => held);
    if (open)
      return onOpenModal({
        icon: 'dish',
        title: 'Espera',
        msg: 'Tienes un ticket pendiente, conoce el detalle aquí',
        extra: {
          title: 'Ver el detalle',
          onPress: () => {
            onCloseModal();
            navigation.navigate(SCREEN_NAMES.INFO_ORDER, {
              source: 'pay&go',
              brand: open.brand,
              ticket: open.ticket,
              unit: open.unit,
              ceco: open.ceco,
            });
          },
        },
      });

    await runTicketValidation({
      brand,
      data: { IdFactura: ticket, IdTienda: unit, Socios: [] },
      errorCallback: problem => onOpenModal(problems[problem]),
      linkCallback: async () => {
        await dispatch(getRestaurantByIdThunk({ id: ceco, callMenuData: false }));
        if (!isAwaited()) return;
        setTicketUnitID({ idTicket: ticket, idUnidad: unit });
        await startTicket({ brand, ticket, unit, ceco, isLinked: true });
        navigation.replace(SCREEN_NAMES.INFO_ORDER, {
          source: 'pay&go',
          brand,
          ticket,
          unit,
          ceco,
        });
      },
    });
  };
  return { qrPayAndGo };
}
