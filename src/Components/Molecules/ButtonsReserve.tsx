/*
 * Draws the button that goes on and, unless there is only one, the button that goes back. It keeps
 * no step itself: each press hands the parent the neighbouring index and the direction.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';

interface ButtonsReserveProps {
  screenIndex: number;
  /**
   * From screenIndex 2, going back gives 1 and going on gives 3. Neither is checked against a
   * first or last step, so that is for the parent to do.
   */
  handlePress: (target: number, kind: 'back' | 'continue') => void;
  nextLabel: string;
  /** The first step has nothing to go back to. */
  onlyOne?: boolean;
  disabledNextButton?: boolean;
  disabledBackButton?: boolean;
}

/** Leads through the steps of a sheet. */
export const ButtonsReserve = ({
  screenIndex,
  handlePress,
  nextLabel,
  onlyOne,
  disabledNextButton,
  disabledBackButton,
}: ButtonsReserveProps) => (
  <View style={styles.row}>
    {!onlyOne && (
      <View style={styles.half}>
        <Button
          mode="outlined"
          iconLeft="chevron-left"
          label="Volver"
          disabled={disabledBackButton}
          onPress={() => handlePress(screenIndex - 1, 'back')}
        />
      </View>
    )}
    <View style={onlyOne ? styles.whole : styles.half}>
      <Button
        label={nextLabel}
        disabled={disabledNextButton}
        onPress={() => handlePress(screenIndex + 1, 'continue')}
      />
    </View>
  </View>
);

/**
 * Two halves of 49% leave 2% of the width, which space-between turns into the gap.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '49%' },
  whole: { width: '100%' },
});
