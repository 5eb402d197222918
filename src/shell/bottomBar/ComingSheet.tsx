/*
 * Starts `load` on mount and shows a loader in a bottom sheet, or a retry view once the promise
 * rejects. Success changes no state here, since it is the parent that swaps this sheet for the
 * real one.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { FooterBottomSheet } from '@/Components/Organisms/FooterBottomSheet';
import { Spacer } from '@/theme';

import type { SheetProps } from './tabs';

interface ComingSheetProps extends Omit<SheetProps, 'visible'> {
  load: () => Promise<void>;
}

/** What opens in a browser while the sheets' code isn't there. They take its place once it has come. */
export function ComingSheet({ load, dismiss, footerHeight }: ComingSheetProps) {
  const [hasFailed, setHasFailed] = useState(false);
  // Memoized because the effect below runs again for each new `ask`. `load` must therefore keep
  // its identity between renders, or every render would start another load.
  const ask = useCallback(() => void load().catch(() => setHasFailed(true)), [load]);
  useEffect(ask, [ask]);
  const retry = () => {
    // Goes back to the loader first; another rejection brings the retry view again.
    setHasFailed(false);
    ask();
  };
  return (
    <FooterBottomSheet
      visible
      label={hasFailed ? 'Sin conexión' : 'Cargando'}
      footerHeight={footerHeight}
      onClose={dismiss}
    >
      <View style={styles.content}>
        {hasFailed ? <LoadFailed onRetry={retry} /> : <Loader visible size="medium" />}
      </View>
    </FooterBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacer.spacer24, paddingVertical: Spacer.spacer64 },
});
