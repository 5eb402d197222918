/*
 * Shows the member's photo in a circle and lets them choose, take or remove one. On focus,
 * useStoredPhoto looks up what the phone keeps, and choose and remove then change both the storage
 * and the shown state. The edit link opens an action sheet: two entries go through choose, while
 * the third opens a second sheet that asks before remove runs. Until the image has loaded, a drawn
 * avatar fills the circle.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArdellSvg } from '@/artwork/logos/ArdellSvg';
import { Button } from '@/Components/Atoms/Button';
import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { ActionSheet } from '@/Components/Molecules/ActionSheet';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { ModalSettings } from '@/Components/Organisms/ModalSettings';
import { profilePhoto } from '@/features/account';
import { showAlert } from '@/platform/alert';
import { choosePhoto, type PhotoSource } from '@/platform/photos';
import { Colors, Spacer } from '@/theme';

import { useProfileTexts } from '../texts';

/**
 * Half of it is the corner radius, so 80 gives 40 and a full circle.
 */
const SIDE = 80;
/**
 * A photo of this shape covers the circle at 80 by about 107, so some 13 are cut off at the top
 * and at the bottom.
 */
const SIZE = { width: 300, height: 400 };
const UNREADABLE = {
  title: 'Ha ocurrido un error',
  message: 'No hemos podido abrir la foto. Por favor, prueba con otra.',
  buttons: [{ text: 'Entendido' }],
};

/** The member's photo, to be chosen, taken or removed. */
export function UserAvatar({ numeroSocio }: { numeroSocio: number }) {
  const texts = useProfileTexts().myAccount.userAvatar;
  const { photo, setPhoto, isLoading } = useStoredPhoto(numeroSocio);
  // Speaks of the image now shown: the drawn avatar goes and the ring appears only after onLoad.
  const [isLoaded, setIsLoaded] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);
  // Holds the source that was refused, which tells the settings modal whether it concerns the
  // camera; clearing it takes the modal away.
  const [refused, setRefused] = useState<PhotoSource>();
  const removal = useRef<BottomSheetHandle>(null);

  const choose = async (source: PhotoSource) => {
    // A rejection becomes a plain result, so the checks below handle it like the others. The const
    // type lets TypeScript conclude that a uri is left after them.
    const chosen = await choosePhoto(source, SIZE).catch(() => 'unreadable' as const);
    // Nothing was chosen, so the action sheet stays open for another try.
    if (!chosen) return;
    setIsChoosing(false);
    if (chosen === 'refused') return setRefused(source);
    if (chosen === 'unreadable') return showAlert(UNREADABLE);
    // The new file has to load first, so the drawn avatar comes back for the meantime.
    setIsLoaded(false);
    // Without room on the phone it shows until the next start.
    setPhoto(await profilePhoto.keep(chosen.uri, numeroSocio).catch(() => chosen.uri));
  };
  const remove = async () => {
    removal.current?.close();
    // The screen looks for a stored photo as soon as it shows none.
    await profilePhoto.remove();
    // This makes isNeeded true in useStoredPhoto, and the lookup that follows finds nothing, so
    // the photo stays undefined.
    setPhoto(undefined);
    setIsLoaded(false);
  };

  return (
    <View style={styles.block}>
      <View style={styles.circle}>
        {!isLoaded && <ArdellSvg name="avatarv2" />}
        {photo && (
          <Image
            source={{ uri: photo }}
            accessibilityLabel="Tu foto de perfil"
            contentFit="cover"
            style={[StyleSheet.absoluteFill, styles.photo, isLoaded && styles.ring]}
            onLoad={() => setIsLoaded(true)}
          />
        )}
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, styles.loader]}>
            <Loader visible size="small" />
          </View>
        )}
      </View>
      <Link
        size="l"
        underlined={false}
        leftIcon="edit"
        label={texts.editPhoto}
        onPress={() => setIsChoosing(true)}
      />
      <ActionSheet
        visible={isChoosing}
        onCancel={setIsChoosing}
        actionItems={[
          { id: 1, label: texts.chooseLibrary, onPress: () => void choose('library') },
          { id: 2, label: texts.takePhoto, onPress: () => void choose('camera') },
          {
            id: 3,
            label: texts.deletePhoto,
            // The action sheet goes before the question comes; nothing is deleted until that is
            // confirmed.
            onPress: () => {
              setIsChoosing(false);
              removal.current?.open();
            },
          },
        ]}
      />
      {refused && (
        <ModalSettings
          isAvatar
          isCamera={refused === 'camera'}
          getOpenModalSettings={() => setRefused(undefined)}
        />
      )}
      <BottomSheet ref={removal}>
        <View style={styles.removal}>
          <Text.Body size="l" strong level={1}>
            Eliminar foto
          </Text.Body>
          <Text.Body size="m">¿Quieres eliminar tu foto de perfil?</Text.Body>
          <Button label="Sí, eliminar" onPress={() => void remove()} />
          <Button mode="outlined" label="No, cancelar" onPress={() => removal.current?.close()} />
        </View>
      </BottomSheet>
    </View>
  );
}

/** The photo that the phone keeps, looked for whenever the screen comes to the front without one. */
function useStoredPhoto(memberNumber: number) {
  const [photo, setPhoto] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);
  // The number 0 means that no member is known yet. It must not reach profilePhoto.of, which would
  // find that the stored owner, say 123, differs from 0 and forget that member's photo.
  const isNeeded = !photo && memberNumber > 0;
  useFocusEffect(
    useCallback(() => {
      // The effect runs on focus and again when isNeeded or the number changes. With a photo
      // already shown there is nothing to look for.
      if (!isNeeded) return;
      // Each run has its own flag. If the member leaves or chooses a photo while the lookup is
      // pending, the cleanup clears it, and the late answer can't replace the newer photo.
      let isWanted = true;
      setIsLoading(true);
      void profilePhoto.of(memberNumber).then(stored => {
        if (!isWanted) return;
        // A stored photo turns isNeeded false and ends the search. Undefined changes nothing, so
        // there is no loop, and the next focus tries again.
        setPhoto(stored);
        setIsLoading(false);
      });
      // The loader is switched off here too, because a discarded answer returns before doing so.
      return () => {
        isWanted = false;
        setIsLoading(false);
      };
    }, [isNeeded, memberNumber]),
  );
  // setPhoto is handed out so that a chosen or removed photo shows at once, without another read
  // of the storage.
  return { photo, setPhoto, isLoading };
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacer.spacer12, marginTop: Spacer.spacer40 },
  circle: { width: SIDE, height: SIDE, borderRadius: SIDE / 2, overflow: 'hidden' },
  photo: { borderRadius: SIDE / 2 },
  ring: { borderWidth: 2, borderColor: Colors.general.neutral[300] },
  loader: { alignItems: 'center', justifyContent: 'center' },
  removal: { gap: Spacer.spacer16, marginHorizontal: Spacer.spacer24 },
});
