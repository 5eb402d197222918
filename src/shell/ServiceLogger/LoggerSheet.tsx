/*
 * Covers the window with a sideways pager of failed calls and a button to clear them. Pressing it
 * only sets `clearing`, which brings up the loader; the effect then empties the log after a pause.
 * Titles count from one, so the first of three reads "Error 1 de 3".
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import type { ServiceLogEntry } from '@/core/http';
import { clearLog } from '@/core/serviceLogger';
import { useAppDispatch } from '@/core/store';
import { Colors } from '@/theme';

import { RenderLoggerItem } from './RenderLoggerItem';

/**
 * In milliseconds: how long the loader shows before the log is emptied.
 */
const CLEARING_TIME = 800;

/** One page for each failure, until the developer clears them. */
export function LoggerSheet({ messages }: { messages: ServiceLogEntry[] }) {
  const dispatch = useAppDispatch();
  // Each item takes the window's width as well, so that paging stops at exactly one failure.
  const { width, height } = useWindowDimensions();
  const [clearing, setClearing] = useState(false);

  useEffect(() => {
    if (!clearing) return;
    const timer = setTimeout(() => dispatch(clearLog()), CLEARING_TIME);
    // Unmounting during the pause cancels the clearing.
    return () => clearTimeout(timer);
  }, [clearing, dispatch]);

  return (
    <View style={[styles.overlay, { width, height }]}>
      <FlatList
        horizontal
        pagingEnabled
        data={messages}
        keyExtractor={(_, index) => `message_${index}`}
        renderItem={({ item, index }) => (
          <RenderLoggerItem item={item} title={`Error ${index + 1} de ${messages.length}`} />
        )}
      />
      <Button label="Limpiar logs" iconLeft="trash" onPress={() => setClearing(true)} />
      <Loader fullscreen visible={clearing} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 99_999_999,
    overflow: 'hidden',
    backgroundColor: Colors.general.neutral.black,
  },
});
