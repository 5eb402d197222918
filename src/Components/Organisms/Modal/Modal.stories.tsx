/*
 * Catalogue entry that opens a `Modal` through its handle, from a button. `Modal` returns null, so
 * the story also places `ModalOverlap` beside it.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { type Story, type StoryFile } from '@/catalogue/story';

import { ModalOverlap } from '../ModalOverlap';
import { Modal, type ModalHandle } from './Modal';

const file: StoryFile = { title: 'Organisms/Modal', component: Modal };
export default file;

export const Basic: Story = function Basic() {
  // Null until the modal has mounted, hence the optional call in `onPress`; opening has no prop
  // and goes through this handle.
  const modal = useRef<ModalHandle>(null);
  return (
    <>
      <Button label="Press!" onPress={() => modal.current?.open()} />
      <Modal
        ref={modal}
        closeButton
        testID="modalTest"
        onClose={() => console.log('cerrado!!!!!!!!')}
      >
        <View style={{ padding: 5 }}>
          <Text.Body size="m" level={1}>
            Modal abierto! 🥳
          </Text.Body>
        </View>
      </Modal>
      <ModalOverlap />
    </>
  );
};
