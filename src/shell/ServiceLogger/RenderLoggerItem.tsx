/*
 * Draws one failed call as a page of the pager: a title, then its address, method, status, headers
 * and bodies as labelled fields. The page scrolls down on its own when they don't fit.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import type { ServiceLogEntry } from '@/core/http';
import { Colors, Spacer } from '@/theme';

const { danger, neutral } = Colors.general;

type Size = 'l' | 'm' | 'xs';

/**
 * `size` changes the value alone, the label keeps its own. Values are selectable so that they can
 * be copied out.
 */
const Field = ({ label, value, size }: { label: string; value: string | number; size: Size }) => (
  <View style={styles.field}>
    <Text.Body size="m" strong color={danger[300]}>
      {label}
    </Text.Body>
    <Text.Body size={size} color={neutral.white} selectable>
      {value}
    </Text.Body>
  </View>
);

export function RenderLoggerItem({ item, title }: { item: ServiceLogEntry; title: string }) {
  // A horizontal list doesn't limit the width of its items, so each page takes the window's.
  const { width } = useWindowDimensions();
  return (
    <ScrollView style={{ width }} contentContainerStyle={styles.page}>
      <Text.Body size="l" color={neutral.white}>
        {title}
      </Text.Body>
      <Field label="BASEURL" value={item.baseURL} size="m" />
      <Field label="URL" value={item.url} size="m" />
      <View style={styles.row}>
        <Field label="METHOD" value={item.method.toUpperCase()} size="l" />
        <Field label="STATUS" value={item.status} size="l" />
      </View>
      <Field label="HEADERS" value={item.headers} size="xs" />
      <Field label="REQUEST" value={item.request} size="xs" />
      <Field label="PAYLOAD" value={item.data} size="xs" />
    </ScrollView>
  );
}

/**
 * At least half a row for each field puts the status beside the method, starting at the middle or
 * further right.
 */
const styles = StyleSheet.create({
  page: { padding: Spacer.spacer16, gap: Spacer.spacer16, backgroundColor: neutral.black },
  row: { flexDirection: 'row' },
  field: { minWidth: '50%' },
});
