/*
 * Shows a member's messages, or invites a guest to join. The two cases are separate components, so
 * the hooks that read and load the inbox run only for a member. The inbox asks for its list on
 * mounting and again on a retry, and `LoadView` chooses between the placeholder, the failure, the
 * empty text and the list. Marking all as read first asks for confirmation in a modal; its
 * progress is then handed down to the cards, and its failure is told above the list.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Footer } from '@/Components/Organisms/Footer';
import { Header } from '@/Components/Organisms/Header';
import { AppModal, type AppModalHandle } from '@/Components/Organisms/Modal';
import { SCREEN_NAMES, useGoBack, useNavigation, useRoute } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { NotificationCard } from './NotificationCard';
import { NotificationPlaceholder } from './NotificationPlaceholder';
import { useNotifications } from './useNotifications';

const { neutral } = Colors.general;

/**
 * Logging in or out while the screen is open swaps one component for the other, so a failure told
 * to a member, or a marking under way, is not carried over.
 */
export function NotificationScreen() {
  const { isLoggedIn } = useUserSession();
  return isLoggedIn ? <Inbox /> : <NoInbox />;
}

/**
 * Coming from a deep link, there may be no earlier screen of the app to return to, so the way back
 * is the home screen. The parameters themselves may be absent, which counts as an ordinary visit.
 * This is a hook, so it has to be called on each render, not from inside the press handler.
 */
function useBack() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const fromLink = useRoute<'NOTIFICATION_SCREEN'>().params?.from === 'deeplink';
  return fromLink ? () => navigation.navigate(SCREEN_NAMES.HOME) : goBack;
}

/**
 * The header offers its action only while something is unread, so the question can't be opened
 * from there when there is nothing to mark.
 */
function Inbox() {
  const { load, unread, getNotifications, postUpdateAllNotification } = useNotifications();
  const question = useRef<AppModalHandle>(null);
  // Undefined both before the first attempt and after a successful one. While it is "running" each
  // new message shows a spinner; a fresh attempt replaces "failed", which also takes the alert
  // away.
  const [marking, setMarking] = useState<'running' | 'failed'>();
  // `void` keeps the promise from being returned, as React would take it for a cleanup function.
  // The action keeps its identity between renders, so this runs on mounting and not after each
  // change of the list.
  useEffect(() => void getNotifications(), [getNotifications]);

  const markAll = async () => {
    // Closed before the request starts, so that the spinners on the cards can be seen behind it.
    question.current?.close();
    setMarking('running');
    // The action answers false when the change fails, so "running" gives way to one of the two
    // ends.
    setMarking((await postUpdateAllNotification()) ? undefined : 'failed');
  };

  return (
    <View style={styles.screen}>
      <Header
        white
        size="small"
        backAction={useBack()}
        helpIcon="mark-read"
        helpLabel="Marcar todas como leídas"
        helpAction={unread ? () => question.current?.open() : undefined}
      />
      <Title unread={unread} />
      {marking === 'failed' && (
        <AlertCard
          mode="error"
          description="No hemos podido marcarlas como leídas. Inténtalo de nuevo."
          containerStyle={styles.alert}
        />
      )}
      <LoadView
        load={load}
        onRetry={() => void getNotifications()}
        waiting={<NotificationPlaceholder />}
        failed="No hemos podido cargar tus notificaciones."
        empty={<NoMessages />}
        style={styles.screen}
      >
        {list => (
          <FlatList
            data={list}
            keyExtractor={({ notificationId }) => String(notificationId)}
            renderItem={({ item }) => (
              <NotificationCard notification={item} updatingNotifications={marking === 'running'} />
            )}
            bounces={false}
            // More hold up a finger.
            maxToRenderPerBatch={4}
            windowSize={11}
          />
        )}
      </LoadView>
      <AppModal ref={question} hideClose onRequestClose={() => question.current?.close()}>
        <View style={styles.question}>
          <Icon iconName="list-checked" width={80} height={80} fill={neutral[400]} />
          <Text.Heading size="s" strong level={1}>
            Marcar como leídas
          </Text.Heading>
          <Text.Body size="m" style={styles.centred}>
            ¿Confirmas que quieres marcar todas las notificaciones como leídas?
          </Text.Body>
          <Button size="fullWidth" label="Sí, Confirmar" onPress={() => void markAll()} />
          <Button
            size="fullWidth"
            mode="outlined"
            label="No, Cancelar"
            onPress={() => question.current?.close()}
          />
        </View>
      </AppModal>
    </View>
  );
}

/** A guest has no inbox, and is told who has. */
function NoInbox() {
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <Header white size="small" backAction={useBack()} />
      <Title />
      <NoMessages>
        {'\n'}Hazte Socio/a de Velari y te{'\n'}enviaremos las notificaciones para que{'\n'}
        disfrutes más de nuestra app.
      </NoMessages>
      <Footer
        shadow
        duduv
        primaryButton={{
          label: 'Darme de alta',
          // Sign-up is nested in another navigator, so the outer name comes first and the screen
          // goes in its parameters.
          onPress: () => navigation.navigate(SCREEN_NAMES.AUTH, { screen: SCREEN_NAMES.SIGN_UP }),
        }}
      />
    </View>
  );
}

/**
 * Zero and an absent count give the bare heading, and 3 gives "Notificaciones (3)". A guest's
 * screen passes no count.
 */
const Title = ({ unread = 0 }) => (
  <Text.Heading size="m" level={1} style={styles.title}>
    {unread ? `Notificaciones (${unread})` : 'Notificaciones'}
  </Text.Heading>
);

/**
 * Children go on within the same text element, right after the first sentence, which is why the
 * guest's text brings its own line break. A member's empty inbox passes none.
 */
const NoMessages = ({ children }: { children?: React.ReactNode }) => (
  <View style={styles.nothing}>
    <Icon iconName="notification-crossed" width={56} height={56} fill={neutral[400]} />
    <Text.Body size="m" color={neutral[500]} style={styles.centred}>
      No tenemos mensajes para mostrarte.{children}
    </Text.Body>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  title: { marginHorizontal: Spacer.spacer24, marginVertical: Spacer.spacer12 },
  alert: { marginHorizontal: Spacer.spacer24, marginBottom: Spacer.spacer12 },
  nothing: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacer.spacer16,
    padding: Spacer.spacer24,
  },
  centred: { textAlign: 'center' },
  question: {
    alignItems: 'center',
    gap: Spacer.spacer16,
    padding: Spacer.spacer24,
    borderRadius: BorderRadius.border8,
  },
});
