/*
 * Shows one message of the inbox and marks it as read when the message or its link is pressed. The
 * card keeps no read state of its own: a press goes through the inbox actions to the store, and
 * the changed message comes back as a new `notification`, which takes away the dot and the tint.
 * Only the wait for its own request is local, while the wait for marking all of them is handed
 * down by the list.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { usePresent } from '@/core/clock/present';
import { useOpenAddress } from '@/core/navigation';
import { Colors, Spacer } from '@/theme';

import { getElapsedTime, type MemberNotification } from './records';
import { useInboxActions } from './useNotifications';

const { neutral } = Colors.general;

interface NotificationCardProps {
  notification: MemberNotification;
  /** All of them are being marked as read. */
  updatingNotifications: boolean;
}

/** A message of the inbox. To open it, or its link, is to read it. */
export const NotificationCard = memo(function NotificationCard({
  notification,
  updatingNotifications,
}: NotificationCardProps) {
  const { title, message, link, subtitle, isRead, createdAt } = notification;
  const { patchUpdateNotification } = useInboxActions();
  const openAddress = useOpenAddress();
  const [isMarking, setIsMarking] = useState(false);
  // The value is a text, so a plain truth test would take "false" for read. Anything but "true",
  // an absent value included, shows as new.
  const isNew = isRead !== 'true';
  // Empty for a date that is absent or can't be read, in which case the accessibility label below
  // leaves it out.
  const age = usePresent(now => getElapsedTime(createdAt, now));

  const read = async () => {
    setIsMarking(true);
    // A refused request ends in an outcome that the action looks at, not in an exception, so the
    // line after this one still runs and the dot takes the spinner's place again.
    await patchUpdateNotification(notification);
    setIsMarking(false);
  };

  return (
    <View style={[styles.card, isNew && styles.new]}>
      <Pressable
        accessibilityLabel={[isNew && 'Sin leer', title, message, age].filter(Boolean).join(', ')}
        onPress={() => void read()}
        style={styles.content}
      >
        <View style={styles.top}>
          <Text.Body size="s" color={neutral[500]}>
            {age}
          </Text.Body>
          {isNew && (
            <View style={styles.mark}>
              {isMarking || updatingNotifications ? (
                <Loader visible size="xsmall" />
              ) : (
                <Text.Body size="l" strong color={Colors.club.primary.blue}>
                  •
                </Text.Body>
              )}
            </View>
          )}
        </View>
        {!!title && (
          <Text.Body size="l" strong>
            {title}
          </Text.Body>
        )}
        <Text.Body size="m">{message}</Text.Body>
      </Pressable>
      {!!link && !!subtitle && (
        <View style={styles.link}>
          <Link
            label={subtitle}
            onPress={() => {
              // Neither call waits for the other: the link opens at once, whatever becomes of the
              // marking.
              void read();
              void openAddress(link);
            }}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    paddingVertical: Spacer.spacer12,
    paddingHorizontal: Spacer.spacer24,
    gap: Spacer.spacer8,
    borderBottomWidth: 1,
    borderBottomColor: neutral[300],
  },
  new: { backgroundColor: neutral[200] },
  content: { gap: Spacer.spacer4 },
  top: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacer.spacer8,
  },
  // The spinner, which takes the dot's place, is as wide.
  mark: { width: 17, alignItems: 'center' },
  link: { alignItems: 'flex-start' },
});
