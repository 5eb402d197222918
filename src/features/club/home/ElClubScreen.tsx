/*
 * Lays out the club's home: the level band, shortcuts to the card and the history, benefits and
 * promos. Scrolling past the band swaps the header's logo for a compact level and points, which
 * needs the band's measured height. The card button and the header's icon open the same bottom
 * sheet through a ref. When the screen loses focus, a shade covers it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { GradientView } from '@/Components/Molecules/GradientView';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Header } from '@/Components/Organisms/Header';
import { useAppContextProvider } from '@/core/appContext';
import { SCREEN_NAMES, useGoBack, useNavigation } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { MyBenefits } from '../benefits';
import { MemberCardSheet } from '../card/MemberCardSheet';
import { HowItWorksLink } from '../info/HowItWorksLink';
import { PartnerLevelInfo } from '../level/PartnerLevelInfo';
import { CompactHeader } from './CompactHeader';
import { MyPromos } from './MyPromos';

const { general, club } = Colors;

/** The club's home for a member. */
export function ElClubScreen() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const { userLevel, userPoints } = useAppContextProvider();
  const { isLoggedIn } = useUserSession();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetHandle>(null);
  // Infinity until the band reports its height, so no offset can count as past it and the header
  // stays full. It is a ref because a new height needs no render of its own.
  const bandHeight = useRef(Infinity);
  // Kept as state, unlike the height, because the header has to render again when it changes.
  const [isCompact, setIsCompact] = useState(false);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // With a band of 180, an offset of 179 keeps the logo and 180 brings the compact header.
    const isPast = nativeEvent.contentOffset.y >= bandHeight.current;
    // Scroll events come in quick succession, so state is set only when the band's end is crossed,
    // in either direction.
    if (isPast !== isCompact) setIsCompact(isPast);
  };
  const openCard = () => sheet.current?.open();
  // Navigation is handed to close as a callback and not called beside it, which leaves the sheet
  // to decide when to run it.
  const openAccount = () => sheet.current?.close(() => navigation.navigate(SCREEN_NAMES.PROFILE));

  // The header gets either its logo or the compact view, never both, as both hang on isCompact.
  // The last view in the scroll is as tall as the bottom inset, so the promos can scroll clear of
  // the system's area. The shade comes last and asks for focus in its own small component, so that
  // the hook doesn't tie the whole screen to it.
  return (
    <View style={styles.screen}>
      <Header
        size="small"
        duduv
        logo={!isCompact}
        logoWhite
        customLogo={isCompact && <CompactHeader {...{ userLevel, userPoints }} />}
        backAction={goBack}
        helpIcon="membership-card"
        helpLabel="Abrir la tarjeta Velari"
        helpAction={openCard}
      />
      <ScrollView
        bounces={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        style={styles.scroll}
      >
        <GradientView
          colors={[club.gradients.blue.start, club.gradients.blue.end]}
          style={styles.band}
        >
          <PartnerLevelInfo
            userLevel={userLevel}
            points={userPoints}
            setComponentHeight={height => (bandHeight.current = height)}
          />
        </GradientView>
        <View style={styles.column}>
          <View style={styles.cards}>
            <View style={styles.half}>
              <Button.Card
                mode="velari"
                white
                label="Tarjeta Velari"
                icon="membership-card"
                onPress={openCard}
              />
            </View>
            <View style={styles.half}>
              <Button.Card
                mode="velari"
                white
                label="Historial"
                icon="clock"
                onPress={() => navigation.navigate(SCREEN_NAMES.HISTORIC)}
              />
            </View>
          </View>
          <HowItWorksLink />
          <MyBenefits title="Mis beneficios" userLevel={userLevel} isLoggedIn={isLoggedIn} />
          <MyPromos />
        </View>
        <View style={{ height: bottom }} />
      </ScrollView>
      <BottomSheet ref={sheet} testID="member-card-sheet">
        <MemberCardSheet openAccount={openAccount} />
      </BottomSheet>
      <CoveredShade />
    </View>
  );
}

/** Dims the screen while another one is presented over it. */
const CoveredShade = () =>
  useIsFocused() ? null : <View pointerEvents="none" style={styles.shade} />;

/**
 * The band clips its gradient to the rounded lower corners. The shade spreads a flattened
 * absoluteFill, which yields a plain object to extend, and its zIndex lifts it over its siblings;
 * with pointer events off it dims without catching touches.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: general.neutral.white },
  scroll: { backgroundColor: general.neutral.white },
  band: {
    paddingTop: Spacer.spacer8,
    overflow: 'hidden',
    borderBottomLeftRadius: BorderRadius.border24,
    borderBottomRightRadius: BorderRadius.border24,
  },
  column: { paddingVertical: Spacer.spacer24, gap: Spacer.spacer24 },
  cards: { flexDirection: 'row', gap: Spacer.spacer16, paddingHorizontal: Spacer.spacer24 },
  half: { flex: 1 },
  shade: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    zIndex: 2,
    backgroundColor: general.shade.dark[3],
  },
});
