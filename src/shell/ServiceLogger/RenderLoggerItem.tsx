import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/Components';
import type { ServiceLogEntry } from '@/core/http';
import { Colors, GU_DANGER_300, GU_NWHITE, Spacer } from '@/theme';

type Size = 'l' | 'm' | 'xs';

const Field = ({ label, value, size }: { label: string; value: string | number; size: Size }) => (
  <View style={styles.field}>
    <Text.Body size="m" strong color={GU_DANGER_300}>
      {label}
    </Text.Body>
    <Text.Body size={size} color={GU_NWHITE} selectable>
      {value}
    </Text.Body>
  </View>
);

export function RenderLoggerItem({ item, title }: { item: ServiceLogEntry; title: string }) {
  const { width } = useWindowDimensions();
  return (
    <ScrollView style={{ width }} contentContainerStyle={styles.page}>
      <Text.Body size="l" color={GU_NWHITE}>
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

const styles = StyleSheet.create({
  page: { padding: Spacer.spacer16, gap: Spacer.spacer16, backgroundColor: Colors.general.neutral.black },
  row: { flexDirection: 'row' },
  field: { flex: 1 },
});
