/*
 * A form page where a member ticks which brands, and the club itself, may write to them. The
 * profile's record is reduced to a map of booleans, a local copy of that map takes the edits, and
 * saving sends the whole copy back. Giving up the last consent goes through a question first. The
 * record is read when the page opens; until it is there, or when reading it fails, a skeleton
 * stands in for the list.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { Dialog, ErrorDialog, Notice } from '@/Components/Organisms/Modal';
import { FormPage } from '@/Components/Templates/FormPage';
import { useProfile } from '@/features/account';
import { Fading } from '@/platform/motion';
import { BorderRadius, getThemeById, Spacer } from '@/theme';

import { ResponseChangeModal } from '../ResponseChangeModal';
import { useProfileTexts } from '../texts';
import { useSave } from '../useSave';
import { CommItem } from './CommItem';
import { CLUB, type Consents, consentsOf, hearsFromBrands, toggled } from './consents';

/** What the member wants to hear of. */
export function Communications() {
  const texts = useProfileTexts();
  const { communications } = texts.securityAndPrivacy;
  const { optIn, hasFailed: isUnread, update } = useConsents();
  // Works before the record has arrived too: with no record this is { club: false }, and the save
  // button stays disabled because `optIn` is missing.
  const stored = consentsOf(optIn);
  const [consents, setConsents] = useConsentForm(stored);
  const [asks, setAsks] = useState(false);
  const { isSaving, isSaved, hasFailed, save, goOn, goBack } = useSave();

  const submit = () => {
    setAsks(false);
    // `update` starts the request at once; `save` only waits for its promise and keeps the
    // outcome.
    void save(update(consents));
  };
  // Makes one handler for each box. Ticking a brand also ticks the club: { a: false, club: false }
  // becomes { a: true, club: true }. Unticking the brand later leaves the club ticked.
  const check = (id: string) => () => setConsents(toggled(consents, id));

  // The save button compares both maps as JSON text. That depends on key order, which holds
  // because `toggled` spreads the old map and overwrites keys that are already in it.
  return (
    <>
      <FormPage
        plain
        title={communications.communicationsTitle}
        backAction={goBack}
        footer={{
          loading: isSaving,
          primaryButton: {
            label: communications.save,
            disabled: !optIn || JSON.stringify(consents) === JSON.stringify(stored),
            // With one consent left the save starts directly. With none left the dialog decides,
            // and `submit` closes it before saving.
            onPress: () => (Object.values(consents).some(Boolean) ? submit() : setAsks(true)),
          },
        }}
      >
        <Text.Body size="m">{communications.description}</Text.Body>
        <Text.Body size="l" strong level={2}>
          {communications.brands}
        </Text.Body>
        {optIn && !isUnread ? (
          <>
            {(optIn.brands ?? []).map(({ brandId, brandName = '' }) => (
              <CommItem
                key={brandId}
                title={brandName}
                theme={getThemeById(brandId)}
                checked={!!consents[brandId]}
                onCheck={check(brandId)}
              />
            ))}
            <CommItem
              title={communications.velari}
              checked={!!consents[CLUB]}
              disabled={hearsFromBrands(consents)}
              onCheck={check(CLUB)}
            />
            {!consents[CLUB] && (
              <Fading>
                <AlertCard mode="warning" description={communications.alertCardDescription} />
              </Fading>
            )}
          </>
        ) : (
          <CommunicationsSkeleton />
        )}
      </FormPage>
      <ModalDisableCommunications
        visible={asks}
        onCloseModal={isSure => (isSure ? submit() : setAsks(false))}
      />
      <ResponseChangeModal
        visible={isSaved}
        title={communications.modalTitleSuccess}
        description={communications.modalDescriptionSuccess}
        buttonLabel={texts.responseChangeModal.modalsButton}
        onPress={goBack}
      />
      <ErrorDialog visible={hasFailed || isUnread} onClose={isUnread ? goBack : goOn} />
    </>
  );
}

/** Reads the member's consents anew. What still runs when the screen closes is called off. */
function useConsents() {
  const { optIn, findOptIn, updateOptIn } = useProfile();
  const [hasFailed, setHasFailed] = useState(false);
  // A ref, as the cleanup needs the latest save and no render depends on it.
  const running = useRef<{ abort: () => void }>(undefined);
  useEffect(() => {
    const reading = findOptIn();
    // The promise resolves for a failed read as well, so failure is taken from `meta`. An aborted
    // read is also marked rejected, and must not raise the error dialog.
    void reading.then(({ meta }) =>
      setHasFailed(meta.requestStatus === 'rejected' && !meta.aborted),
    );
    return () => {
      reading.abort();
      running.current?.abort();
    };
  }, [findOptIn]);

  // The promise kept for aborting is the same one the caller waits for, so calling it off also
  // settles the save.
  const update = (consents: Consents) => {
    const updating = updateOptIn(consents);
    running.current = updating;
    return updating;
  };
  return { optIn, hasFailed, update };
}

/** Starts again from what is stored whenever that changes. */
function useConsentForm(stored: Consents) {
  // `consentsOf` builds a new object on each render, so the content is compared as text. Comparing
  // the objects would throw the edits away on every render.
  const start = JSON.stringify(stored);
  const [held, setHeld] = useState({ start, consents: stored });
  // Setting state while rendering makes React render again at once. The condition ends this, as
  // `held.start` equals `start` the next time.
  if (held.start !== start) setHeld({ start, consents: stored });
  // In the pass where the record has just changed, `held` is still the old one, so the stored
  // consents are used directly.
  const consents = held.start === start ? held.consents : stored;
  // Each edit carries the `start` it was based on. A new read with the same content keeps the
  // edits; one with other content drops them.
  return [consents, (next: Consents) => setHeld({ start, consents: next })] as const;
}

const CommunicationsSkeleton = () => (
  <View accessibilityLabel="Cargando" role="progressbar" style={styles.skeleton}>
    {Array.from({ length: 5 }, (_, i) => (
      <Skeleton key={i} height={24} borderRadius={BorderRadius.border2} />
    ))}
  </View>
);

interface ModalDisableCommunicationsProps {
  visible: boolean;
  /**
   * True when the member still wants to leave, false when they think better of it.
   */
  onCloseModal: (isSure: boolean) => void;
}

/**
 * The buttons only report the answer. The dialog goes away when the caller turns `visible` off.
 */
const ModalDisableCommunications = ({ visible, onCloseModal }: ModalDisableCommunicationsProps) => (
  <Dialog visible={visible}>
    <Notice
      icon="alert-circle"
      title="Darte de baja de las comunicaciones comerciales"
      text="¿Lo has pensado bien? Si te das de baja de nuestras comunicaciones, dejarás de recibir avisos sobre las promociones, invitaciones a platos y beneficios de Velari."
    >
      <Button duduv label="Sí, darme de baja" onPress={() => onCloseModal(true)} />
      <Button duduv mode="outlined" label="No, cancelar" onPress={() => onCloseModal(false)} />
    </Notice>
  </Dialog>
);

const styles = StyleSheet.create({ skeleton: { gap: Spacer.spacer24 } });
