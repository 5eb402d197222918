/*
 * A controlled form field that opens a list of options in an AppModal. The owner passes the chosen
 * label as value; the field shows it, and the matching row is marked. Picking a row closes the
 * dialog and hands the whole option to the owner, who has to feed its label back. One toggle
 * function serves the field, the cross, the rows and the dialog's own close request.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { useArrowKeys } from '@/Components/Atoms/useArrowKeys';
import { AppModal, type AppModalHandle, useModalStyles } from '@/Components/Organisms/Modal';
import { BorderRadius, Colors, Spacer } from '@/theme';

export interface SelectOption {
  /**
   * Used as the React key of the row, so it has to be unique within the list.
   */
  id: string | number;
  /**
   * The choice is matched by this text and not by id: two options with equal labels would both
   * appear checked.
   */
  label: string;
}

/**
 * Generic, so that onSelectOption gives back the caller's own option type with its extra fields.
 */
export interface ModalSelectProps<Option extends SelectOption> {
  label: string;
  /** The label of the chosen option. */
  value?: string;
  placeholder?: string;
  modalTitle?: string;
  modalOptions?: readonly Option[];
  onSelectOption: (option: Option) => void;
  required?: boolean;
  /** A check mark takes the place of the arrow once an option is chosen. */
  withCheck?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A form field whose value is picked from a list in a dialog. */
export function ModalSelect<Option extends SelectOption>({
  label,
  value,
  placeholder,
  modalTitle,
  modalOptions,
  onSelectOption,
  required,
  withCheck,
  wrapperStyle,
  testID,
}: ModalSelectProps<Option>) {
  const modal = useRef<AppModalHandle>(null);
  // A copy of the dialog's state for the arrow and aria-expanded. The handle is a ref, and changes
  // behind a ref do not redraw the field.
  const [isOpen, setIsOpen] = useState(false);
  // Flips the copy and the dialog together. Opening or closing the dialog by another path would
  // leave the arrow pointing the wrong way.
  const toggle = () => {
    setIsOpen(open => !open);
    modal.current?.toggle();
  };
  // Any value that is set counts, even one that matches no option in the list.
  const isRight = withCheck && !!value;
  // The title row borrows the look of a selected row, with rounded top corners and a line below.
  const header = useModalStyles({ selected: true, isHeader: true });
  // Anything that is not an array counts as an empty list, so the dialog then opens with its title
  // row alone.
  const options = Array.isArray(modalOptions) ? (modalOptions as readonly Option[]) : [];
  // The second argument is the index of the chosen row, or -1 when no label equals value. The
  // result is a function that gives each row its own key props by index.
  const keys = useArrowKeys(
    options.length,
    options.findIndex(option => option.label === value),
  );

  // A screen reader hears the label and the shown text together: 'Género, Elige' before a choice
  // and 'Género, Hombre' after it. The filter drops a missing part, so no stray comma is read.
  return (
    <View style={wrapperStyle}>
      <Text.Body size="m" color={neutral[500]} style={styles.label}>
        {label}
        {required && <Text.Body color={Colors.general.danger[0]}> *</Text.Body>}
      </Text.Body>
      <Pressable
        testID={testID}
        accessibilityLabel={[label, value || placeholder].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        hitSlop={4}
        onPress={toggle}
        style={styles.field}
      >
        <Text.Body size="m" color={value ? neutral[600] : neutral[400]} style={styles.value}>
          {value || placeholder}
        </Text.Body>
        <Icon
          testID={`${testID}-modalSelect-indicator`}
          iconName={isRight ? 'check-circle-fill' : isOpen ? 'chevron-up' : 'chevron-down'}
          fill={isRight ? Colors.general.success[0] : neutral[500]}
        />
      </Pressable>

      <AppModal ref={modal} hideClose onRequestClose={toggle}>
        <View style={styles.list}>
          <View style={header.optionView}>
            <Text.Body size="m" level={1} style={styles.title}>
              {modalTitle}
            </Text.Body>
            <Icon
              iconName="close"
              accessibilityLabel="Cerrar"
              fill={neutral.black}
              onPress={toggle}
            />
          </View>
          <View role="radiogroup" style={styles.options}>
            {options.map((option, i) => (
              <OptionRow
                key={option.id}
                keys={keys(i)}
                label={option.label}
                selected={option.label === value}
                isLast={i === options.length - 1}
                onPress={() => {
                  // The dialog is told to close before the owner hears of the choice, so whatever
                  // onSelectOption starts does not have to close it.
                  toggle();
                  onSelectOption(option);
                }}
              />
            ))}
          </View>
        </View>
      </AppModal>
    </View>
  );
}

interface OptionRowProps {
  /**
   * The props that useArrowKeys gives for one index, named through its return type so that the two
   * cannot drift apart.
   */
  keys: ReturnType<ReturnType<typeof useArrowKeys>>;
  label: string;
  selected: boolean;
  /**
   * With two options this is true for index 1, and that row gets the rounded bottom corners.
   */
  isLast: boolean;
  onPress: () => void;
}

/**
 * A component of its own because useModalStyles is a hook: called inside the map, the number of
 * hooks would change with the number of options.
 */
function OptionRow({ keys, label, selected, isLast, onPress }: OptionRowProps) {
  const { optionView } = useModalStyles({ selected, isLast });
  return (
    <Pressable
      {...keys}
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={onPress}
      style={optionView}
    >
      <Text.Body size="m">{label}</Text.Body>
    </Pressable>
  );
}

/**
 * Declared below the components that use it, which works because they read it only on render, when
 * the whole module has been evaluated.
 */
const { neutral } = Colors.general;
const styles = StyleSheet.create({
  label: { marginHorizontal: Spacer.spacer8, marginBottom: Spacer.spacer4 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacer.spacer12,
    paddingRight: Spacer.spacer8,
    paddingVertical: Spacer.spacer8,
    borderWidth: 1,
    borderColor: neutral[500],
  },
  value: { flex: 1 },
  list: { borderRadius: BorderRadius.border16 },
  title: { flex: 1, marginRight: Spacer.spacer8 },
  options: { marginTop: Spacer.spacer8, borderRadius: BorderRadius.border8 },
});
