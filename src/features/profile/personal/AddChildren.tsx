/*
 * Shows the member's children and lets them be changed, without owning them: the array comes in
 * through `list`, and every change goes out as a whole new array through `onUpdated`. Two bottom
 * sheets, one to add a child and one to confirm a removal, are opened through refs. The only state
 * kept here is the child that the confirmation is about.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { TooltipApp } from '@/Components/Molecules/TooltipApp';
import type { MemberChild } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { AskUserModal } from '../AskUserModal';
import { useProfileTexts } from '../texts';
import { AddChildrenModal } from './AddChildrenModal';
import { ChildItem, fullName } from './ChildItem';

interface AddChildrenProps {
  list: MemberChild[];
  /**
   * Gets the complete new array, not the one child that changed. Additions spread `list` and
   * removals filter it, so the array passed in is left unmodified.
   */
  onUpdated: (list: MemberChild[]) => void;
}

/** The member's children, to be added and taken away. */
export function AddChildren({ list, onUpdated }: AddChildrenProps) {
  const texts = useProfileTexts().modifyPersonalInformation.addChildren;
  const addition = useRef<BottomSheetHandle>(null);
  const removal = useRef<BottomSheetHandle>(null);
  // Holds the object itself, because confirming filters `list` by identity: two children with the
  // same data are still told apart, while a copy would match nothing. It is undefined until a
  // first removal is asked for, and the question then gets an empty name from `fullName({})`.
  const [removed, setRemoved] = useState<MemberChild>();

  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text.Body size="l" strong level={2}>
          {texts.children}
        </Text.Body>
        <TooltipApp info={texts.info} placement="right">
          <Icon
            iconName="alert-circle"
            width={20}
            height={20}
            fill={Colors.general.neutral[500]}
            accessibilityLabel="Más información"
          />
        </TooltipApp>
        <View style={styles.add}>
          <Link
            leftIcon="plus"
            underlined={false}
            label={texts.add}
            accessibilityLabel={texts.addChild}
            onPress={() => addition.current?.open()}
          />
        </View>
      </View>
      {list.map((child, i) => (
        <ChildItem
          key={i}
          child={child}
          isLast={i === list.length - 1}
          onRemove={() => {
            // Set together with opening the sheet, as the title and the filter below read it;
            // opening alone would ask about the child chosen the time before.
            setRemoved(child);
            removal.current?.open();
          }}
        />
      ))}
      <AddChildrenModal modalRef={addition} onChildAdd={child => onUpdated([...list, child])} />
      <AskUserModal
        askUserModalRef={removal}
        title={texts.confirmation}
        description={`${texts.doYouWantRemove}${fullName(removed ?? {})}?`}
        confirmText={texts.yesRemove}
        cancelText={texts.noCancel}
        onConfirmPress={() => onUpdated(list.filter(child => child !== removed))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacer.spacer16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  add: { flex: 1, alignItems: 'flex-end' },
});
