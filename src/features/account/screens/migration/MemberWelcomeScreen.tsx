/*
 * Welcomes a member known from a former club, with texts chosen by the origin in the profile, and
 * leads on to the next step of the move. The profile in the store is the shared ground: it gives
 * the name, the club's texts and the route of the main button. While the screen is mounted, a
 * listener watches for its removal and signs out whoever leaves with the move undone.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { FormPage } from '@/Components/Templates/FormPage';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useAppStore } from '@/core/store';
import { Colors, Spacer } from '@/theme';

import { useProfile, useUserSession } from '../../accessors';
import { ClubWordmark, greeting } from '../../fields';
import { useStepNeeds } from '../leave';
import { formerClubOf } from './formerClubs';

const { blue } = Colors.club.primary;

/** Greets a member who has still to accept the new club's terms. */
export function MemberWelcomeScreen() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { flatProfile, getSingleFirstName } = useProfile();
  // Undefined for an origin that isn't in the table, or for none at all. The club heading, the
  // extra sentence and the level are then left out, and the general greeting still reads as a
  // whole.
  const club = formerClubOf(flatProfile?.origen);
  useStepNeeds(flatProfile);
  // Going forward with `navigate` leaves this screen in the stack beneath, so the listener stays
  // in place during the later steps and also hears a reset that clears them all.
  useSignOutOnLeaving();

  return (
    <FormPage
      contentStyle={{ paddingTop: top + Spacer.spacer24 }}
      footer={{
        primaryButton: {
          label: 'Continuar',
          // Only the origin "Ambas" takes the unification route; KR, DS and a missing origin go
          // straight to confirming the data.
          onPress: () =>
            navigation.navigate(
              flatProfile?.origen === 'Ambas'
                ? SCREEN_NAMES.UPDATE_PASSWORD_UNIFICATION
                : SCREEN_NAMES.DATA_CONFIRMATION,
            ),
        },
        // An iPhone has no other way back from here.
        secondaryButton: { label: 'Más tarde', onPress: navigation.goBack },
      }}
    >
      <ClubWordmark />
      <View>
        <Text.Heading size="l" level={1}>
          {greeting(getSingleFirstName())}
        </Text.Heading>
        {club && (
          <Text.Heading size="l" strong level={2}>
            {club.heading}
          </Text.Heading>
        )}
      </View>
      <Text.Body size="m">
        {['¡Hemos creado una nueva experiencia para ti!', club?.extra].filter(Boolean).join(' ')}
      </Text.Body>
      <Advantage icon="plus-circle">
        <Text.Body size="m">
          Suma puntos en cualquiera de nuestras marcas y sube de nivel.
        </Text.Body>
      </Advantage>
      <Advantage icon="avatar-tier-bronze-outline">
        <Text.Body size="m">Contamos con 3 niveles: Bronce, Plata y Oro.</Text.Body>
        <Text.Body size="s" color={Colors.general.neutral[500]}>
          {'Cada uno de ellos te permite disfrutar nuevos beneficios.'}
          {club && ` Comienzas en Velari con el nivel ${club.level}`}
        </Text.Body>
      </Advantage>
      <Text.Body size="m" strong>
        ¡Disfruta de todo lo que Velari tiene para ti!
      </Text.Body>
    </FormPage>
  );
}

/**
 * `children` sits in a column with `flex: 1`, so long text wraps beside the icon instead of
 * pushing past the edge.
 */
const Advantage = ({ icon, children }: { icon: string; children: ReactNode }) => (
  <View style={styles.advantage}>
    <Icon iconName={icon} width={24} height={24} fill={blue} />
    <View style={styles.text}>{children}</View>
  </View>
);

/** Whoever turns back without accepting the terms isn't in the club, and so not signed in. */
function useSignOutOnLeaving() {
  const navigation = useNavigation();
  const { logout } = useUserSession();
  const store = useAppStore();
  // `addListener` returns its own unsubscribe function, which the effect hands back as its
  // cleanup.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        // Read from the store at the moment of leaving. Values taken at render could be out of
        // date by then, for the unification happens on a later screen while this one waits below.
        const { user, auth } = store.getState();
        // Either mark is enough to keep the session: the club mark in the profile, or a
        // unification that has just succeeded. Without the second, finishing the move could sign
        // the member out if the profile hadn't caught up yet.
        if (!user.flatProfile?.BBLLVelari && !auth.forgotPassword.memberUnified) void logout();
      }),
    [logout, navigation, store],
  );
}

const styles = StyleSheet.create({
  advantage: { flexDirection: 'row', gap: Spacer.spacer12 },
  text: { flex: 1, gap: Spacer.spacer4 },
});
