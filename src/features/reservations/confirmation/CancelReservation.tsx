/*
 * Carries a cancellation from question to closing message: a bottom sheet asks, the store sends
 * the request, and a modal confirms it. The parent owns the sheet's ref and opens it; from there
 * cancel closes the sheet and reports back through onFailure or onCancelled. The modal sits beside
 * the sheet rather than inside it, so it can open once the sheet has closed.
 */
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Modal, type ModalHandle, Notice } from '@/Components/Organisms/Modal';
import { handleError } from '@/core/errors';
import { useStayWhile } from '@/core/navigation';
import { isOver, useAppDispatch } from '@/core/store';
import { Colors, Spacer } from '@/theme';

import { ReservationStatus } from '../records';
import { cancelReservation } from '../slice';
import { useReservation } from '../useReservation';
import { DetailsBox, Establishment, Table } from './details';
import type { ConfirmationData } from './rules';

interface CancelReservationProps {
  bottomSheetCancelRef: RefObject<BottomSheetHandle | null>;
  confirmationData: ConfirmationData;
  onFailure: () => void;
  onCancelled: () => void;
  onPressGoHome: () => void;
}

/** Asks whether to cancel the booking, and tells when that is done. */
export function CancelReservation({
  bottomSheetCancelRef: sheet,
  confirmationData,
  onFailure,
  onCancelled,
  onPressGoHome,
}: CancelReservationProps) {
  const dispatch = useAppDispatch();
  const { changeReservationStatusAndId } = useReservation();
  const cancelled = useRef<ModalHandle>(null);
  // Drives useStayWhile as well as both buttons of the sheet, so it has to return to false after a
  // failure just as after a success.
  const [isCancelling, setCancelling] = useState(false);
  useStayWhile(isCancelling);

  const cancel = async () => {
    setCancelling(true);
    // unwrap turns a rejected thunk into a rejected promise. Without it the dispatch would resolve
    // either way and the catch below would see nothing.
    const cancelling = dispatch(cancelReservation(confirmationData.reserveCode)).unwrap();
    // Success becomes undefined and a failure becomes whatever handleError returns, so one
    // truthiness check is enough to tell them apart.
    const failure = await cancelling.then(() => undefined).catch(handleError);
    setCancelling(false);
    // The sheet closes on both outcomes, before the error dialog or the modal is asked for, so
    // neither has to share the screen with the question.
    sheet.current?.close();
    // An error that isOver recognises ends here without a word; any other goes to onFailure.
    // Either way the steps for a cancelled booking are skipped.
    if (failure) return isOver(failure) ? undefined : onFailure();
    onCancelled();
    // Leaves the stored status at initial, so that ModifyReservationScreen, which navigates on
    // completed, is not set off by a booking that is gone.
    changeReservationStatusAndId(ReservationStatus.initial, '');
    cancelled.current?.open();
  };

  return (
    <>
      <BottomSheet ref={sheet}>
        <CancelReservationBottomSheet
          confirmationData={confirmationData}
          isCancelling={isCancelling}
          onPressButtonConfirmCancel={cancel}
          onPressButtonNoConfirmCancel={() => sheet.current?.close()}
        />
      </BottomSheet>
      <Modal ref={cancelled} fixed>
        <CanceledReservationModal
          onPressGoHome={() => {
            cancelled.current?.close();
            onPressGoHome();
          }}
        />
      </Modal>
    </>
  );
}

interface CancelReservationBottomSheetProps {
  confirmationData: ConfirmationData;
  isCancelling: boolean;
  onPressButtonConfirmCancel: () => void;
  onPressButtonNoConfirmCancel: () => void;
}

/**
 * While isCancelling holds, the confirming button shows that it is loading and the refusing one is
 * disabled, so "No, gracias" can't close the sheet over a running request.
 */
const CancelReservationBottomSheet = ({
  confirmationData: { restaurantData, reservationData },
  isCancelling,
  onPressButtonConfirmCancel,
  onPressButtonNoConfirmCancel,
}: CancelReservationBottomSheetProps) => (
  <View style={styles.sheet}>
    <Text.Heading size="s" strong level={1}>
      ¿Deseas cancelar tu reserva?
    </Text.Heading>
    <DetailsBox>
      <Establishment name={restaurantData.name} address={restaurantData.fullAddress} />
      <Table reservation={reservationData} people={reservationData.assistants} />
    </DetailsBox>
    <Button label="Sí, cancelar" loading={isCancelling} onPress={onPressButtonConfirmCancel} />
    <Button
      mode="text"
      label="No, gracias"
      disabled={isCancelling}
      onPress={onPressButtonNoConfirmCancel}
    />
  </View>
);

const CanceledReservationModal = ({ onPressGoHome }: { onPressGoHome: () => void }) => (
  <Notice
    icon="check-circle-fill"
    iconColor={Colors.general.success[0]}
    title="Tu reserva ha sido cancelada"
  >
    <Button label="Volver al inicio" onPress={onPressGoHome} />
  </Notice>
);

const styles = StyleSheet.create({
  sheet: { gap: Spacer.spacer16, padding: Spacer.spacer24 },
});
