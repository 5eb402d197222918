/*
 * Draws one line of the history: icon, title and date, and for a movement its points with a link
 * to the ticket. A row without points is a change of level and gets a grey background and a bold
 * title instead. The ticket's address goes up through handleSelect, so the row itself opens
 * nothing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

import { type HistoryRow, titleOf } from './movements';

const { neutral } = Colors.general;

interface MovementDetailProps {
  row: HistoryRow;
  handleSelect: (address: string) => void;
}

/**
 * memo compares props by identity, so it helps only while the parent passes the same row object
 * and the same handler.
 */
export const MovementDetail = memo(function MovementDetail({
  row,
  handleSelect,
}: MovementDetailProps) {
  // Points are text such as '+0', which is truthy, so a movement worth nothing still shows its
  // points and is not taken for a change of level.
  const { iconName, description, date, points, consumeType, isExpired, invoiceUrl } = row;
  // An expiry has no ticket link, and a movement without an invoice address shows it disabled. The
  // link's spoken label adds place and day, as in 'Descargar ticket, Sol, 02/03', because every
  // row has the same visible label; filter drops the parts that are empty.
  return (
    <View style={[styles.row, !points && styles.level]}>
      <View style={styles.icon}>
        {iconName && (
          <Icon iconName={iconName} width={24} height={24} fill={Colors.club.primary.blue} />
        )}
      </View>
      <View style={styles.text}>
        <Text.Body size="m" strong={!points}>
          {titleOf(row)}
        </Text.Body>
        <Text.Body size="s" color={neutral[500]}>
          {date}
        </Text.Body>
      </View>
      {points && (
        <View style={styles.points}>
          <Text.Body size="m" strong color={neutral[isExpired ? 400 : 600]}>
            {`${points} pts`}
          </Text.Body>
          {consumeType !== '' && !isExpired && (
            <Link
              size="s"
              label="Descargar ticket"
              accessibilityLabel={['Descargar ticket', description, date.slice(0, 5)]
                .filter(Boolean)
                .join(', ')}
              rightIcon="download"
              disabled={!invoiceUrl}
              onPress={() => invoiceUrl && handleSelect(invoiceUrl)}
            />
          )}
        </View>
      )}
    </View>
  );
});

/**
 * The icon column keeps its width when a row has no icon, so the titles stay aligned.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    paddingHorizontal: Spacer.spacer24,
    paddingVertical: Spacer.spacer12,
  },
  level: { backgroundColor: neutral[100] },
  icon: { width: 24 },
  text: { flex: 1 },
  points: { alignItems: 'flex-end', gap: Spacer.spacer4 },
});
