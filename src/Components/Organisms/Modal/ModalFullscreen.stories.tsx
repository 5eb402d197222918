/*
 * Catalogue story that opens a full-screen Modal through its ref. ModalOverlap has to be rendered
 * beside it, since that host draws the modal.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { type Story, type StoryFile } from '@/catalogue/story';

import { ModalOverlap } from '../ModalOverlap';
import { Modal, type ModalHandle } from './Modal';

const file: StoryFile = { title: 'Organisms/ModalFullscreen', component: Modal };
export default file;

/**
 * The inner button closes through the handle, which does not run onClose, so the log line appears
 * only when the close is asked of the host.
 */
export const Basic: Story = function Basic() {
  // Null until Modal has mounted, hence the optional calls in both buttons.
  const modal = useRef<ModalHandle>(null);
  return (
    <>
      <Button mode="contained" label="Press!" onPress={() => modal.current?.open()} />
      <Modal
        ref={modal}
        fullScreen
        testID="modalTest"
        onClose={() => console.log('cerrado!!!!!!!!')}
      >
        <View style={{ flex: 1, alignItems: 'center', padding: 5 }}>
          <Text.Body size="m" level={1}>
            Cerrar modal fullscreen
          </Text.Body>
          <Button mode="outlined" label="Modal" onPress={() => modal.current?.close()} />
        </View>
      </Modal>
      <ModalOverlap />
    </>
  );
};
