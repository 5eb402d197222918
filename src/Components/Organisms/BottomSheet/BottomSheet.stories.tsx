/*
 * Catalogue entry for the bottom sheet: a button opens it through its handle, as the sheet takes
 * no prop for being open. `BottomSheetOverlap` is mounted beside it.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { type Story, type StoryFile } from '@/catalogue/story';

import { BottomSheet, type BottomSheetHandle } from './BottomSheet';
import { BottomSheetOverlap } from './BottomSheetOverlap';

const file: StoryFile = { title: 'Organisms/BottomSheet', component: BottomSheet };
export default file;

export const Basic: Story = function Basic() {
  // Null until the sheet has mounted, hence the optional call in `onPress`.
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <Button label="Press!" onPress={() => sheet.current?.open()} />
      <BottomSheet ref={sheet} label="Example sheet" testID="bsTest">
        <View style={{ padding: 5 }}>
          <Text.Body size="m">Hello World! 🥳</Text.Body>
        </View>
      </BottomSheet>
      <BottomSheetOverlap />
    </>
  );
};
