/*
 * Deletes a member's account once they have chosen a reason and confirmed it in a bottom sheet. A
 * single state drives the screen, and the loader and both dialogs are each shown for one of its
 * values. After a success the session is ended only when the member has closed the dialog, or at
 * once if they are no longer waiting on this screen. A failure leads back to the form with the
 * reason still chosen.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Dialog, Notice } from '@/Components/Organisms/Modal';
import { ModalSelect } from '@/Components/Organisms/ModalSelect';
import { FormPage } from '@/Components/Templates/FormPage';
import { useNavigation, useStayWhile, useWaitHere } from '@/core/navigation';
import { useProfile } from '@/features/account';
import { Colors } from '@/theme';

import { AskUserModal } from '../AskUserModal';
import { useProfileTexts } from '../texts';
import { useSignOff } from '../useSignOff';

/** Leaves the club, for a reason. */
export function DeleteAccountScreen() {
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const texts = useProfileTexts();
  const own = texts.securityAndPrivacy.deleteAcccount;
  const { contact, deleteUserProfile } = useProfile();
  const signOff = useSignOff();
  const question = useRef<BottomSheetHandle>(null);
  // Holds the chosen label itself, not its id, and that text is sent with the deletion. While it
  // is empty the footer button is disabled.
  const [reason, setReason] = useState('');
  // Goes from 'choosing' to 'deleting', then to 'deleted' and 'read', or to 'failed' and back to
  // 'choosing'.
  const [state, setState] = useState<'choosing' | 'deleting' | 'deleted' | 'read' | 'failed'>(
    'choosing',
  );
  // The member's pages close with the session, which has ended before people read that.
  useStayWhile(state === 'deleting' || state === 'deleted');
  // An effect event, so that the effect below runs for a new state only and still calls the latest
  // `signOff`.
  const leave = useEffectEvent(() => void signOff());
  // Signing off waits for the render with 'read'. By then the success dialog is hidden and the
  // condition for staying is false.
  useEffect(() => {
    if (state === 'read') leave();
  }, [state]);

  const deleteAccount = async () => {
    setState('deleting');
    // Taken before the request and asked after it, as the member may have moved on in between.
    const isAwaited = waitHere();
    // Both endings become plain values, so a rejected request shows the failure dialog instead of
    // throwing out of this function.
    const outcome = await deleteUserProfile(reason).then(
      () => 'deleted' as const,
      () => 'failed' as const,
    );
    setState(outcome);
    // Whoever has gone on through the bar has no account there any more.
    if (outcome === 'deleted' && !isAwaited()) await signOff();
  };

  // The order gives the option ids: the first label gets '1', the fifth '5'. Only the label is
  // read back.
  const reasons = [
    own.optionLabel1,
    own.optionLabel2,
    own.optionLabel3,
    own.optionLabel4,
    own.optionLabel5,
  ];
  const { modalDeleteSucceeded: succeeded, modalConnectionError: failed } = texts;
  return (
    <>
      <FormPage
        plain
        title={own.deleteAcccountTitle}
        backAction={navigation.goBack}
        footer={{
          primaryButton: {
            label: own.sendButtonLabel,
            disabled: !reason,
            // Nothing is deleted yet; this opens the sheet whose confirm button calls
            // `deleteAccount`.
            onPress: () => question.current?.open(),
          },
        }}
      >
        <Text.Body size="m">{own.description}</Text.Body>
        <ModalSelect
          required
          label={own.modalLabel}
          placeholder={own.modalPlaceholder}
          modalTitle={own.modalTitle}
          modalOptions={reasons.map((label, i) => ({ id: String(i + 1), label }))}
          value={reason}
          onSelectOption={({ label }) => setReason(label)}
        />
      </FormPage>
      <Loader visible={state === 'deleting'} fullscreen size="large" label={own.removingAccount} />
      <AskUserModal
        askUserModalRef={question}
        icon="alert-circle"
        title={own.deleteAcccountTitle}
        description={
          <>
            <Text.Body strong>{contact.email}</Text.Body>
            {own.bottomSheetDescription}
          </>
        }
        confirmText={own.bottomSheetConfirm}
        cancelText={own.bottomSheetCancel}
        onConfirmPress={() => void deleteAccount()}
      />
      <Dialog visible={state === 'deleted'}>
        <Notice
          icon="check-circle-fill"
          iconColor={Colors.general.success[0]}
          title={succeeded.modalsTitle}
          text={succeeded.modalsContent}
        >
          <Button duduv label={succeeded.modalsButton} onPress={() => setState('read')} />
        </Notice>
      </Dialog>
      <Dialog visible={state === 'failed'}>
        <Notice icon="cloud-slash" title={failed.modalsTitle} text={failed.modalsContent}>
          <Button duduv label={failed.modalsButton} onPress={() => setState('choosing')} />
        </Notice>
      </Dialog>
    </>
  );
}
