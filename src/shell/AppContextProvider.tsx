/*
 * Holds interface state for the whole app and hands it down through `AppContext`. The level
 * follows the profile's loyalty record during rendering, though `login`, `logout` and users of the
 * context can set it too. Logging out resets the state here, then leaves the session to the
 * account feature.
 */
import { type ReactNode, useCallback, useMemo, useState } from 'react';

import {
  AppContext,
  type AppContextValue,
  type BottomSheetData,
  getLevelKey,
  type ModalData,
  type UserLevel,
} from '@/core/appContext';
import { ONBOARDING, save } from '@/core/storage';
import { useProfile, useUserSession } from '@/features/account';

/** Interface state that several screens share and that no restart keeps. */
export function AppContextProvider({ children }: { children: ReactNode }) {
  const { loyalty, flatProfile } = useProfile();
  const member = flatProfile?.numeroSocio;
  const { logout: signOut } = useUserSession();
  const [bsData, setBsData] = useState<BottomSheetData>({});
  const [modalData, setModalData] = useState<ModalData>({});
  const [isLoggedIn, setIsLoggedIn] = useState(false);
  const [{ userLevel, levelUp }, setLevel] = useState<{ userLevel?: UserLevel; levelUp?: boolean }>(
    {},
  );
  const [showOnboarding, setShowOnboarding] = useState(false);
  const [goToHome, setGoToHome] = useState(false);

  // Each new loyalty record moves the level, except one that names none. Another member's level
  // is no step up or down.
  const [followed, setFollowed] = useState<{ loyalty?: typeof loyalty; member?: number }>({});
  // Records are compared by reference. Setting state while rendering makes React render again at
  // once, before the children see the old level; storing the record followed ends the loop, since
  // the next pass finds it unchanged.
  if (loyalty !== followed.loyalty) {
    setFollowed({ loyalty, member });
    // Undefined for another member, which makes `levelUp` false below.
    const held = member === followed.member ? userLevel : undefined;
    if (loyalty.tierLevel) {
      const level = getLevelKey(loyalty.tierLevel);
      // A move in either direction counts: silver to gold gives true, and so does gold to silver.
      // A first level gives false.
      setLevel({ userLevel: level, levelUp: held !== undefined && held !== level });
    } else if (member !== followed.member) setLevel({});
  }

  const cleanBSData = useCallback(() => setBsData({}), []);
  const cleanModalData = useCallback(() => setModalData({}), []);
  // Replaces the level alone; `levelUp` stays as the last loyalty record left it.
  const setUserLevel = useCallback(
    (level?: UserLevel) => setLevel(held => ({ ...held, userLevel: level })),
    [],
  );
  const { tierLevel, saldoPuntos } = loyalty;

  const value = useMemo<AppContextValue>(
    () => ({
      cleanUserData: () => {
        cleanBSData();
        cleanModalData();
      },
      bsData,
      setBsData,
      cleanBSData,
      modalData,
      setModalData,
      cleanModalData,
      isLoggedIn,
      login: () => {
        setUserLevel(getLevelKey(tierLevel));
        setIsLoggedIn(true);
      },
      logout: async () => {
        // The interface changes first, so it waits neither for the session to end nor for that to
        // succeed.
        setUserLevel(undefined);
        setIsLoggedIn(false);
        await signOut();
      },
      userLevel,
      setUserLevel,
      userPoints: String(saldoPuntos || 0),
      showOnboarding,
      setShowOnboarding,
      skipOnboarding: async () => {
        // Saved before the flag changes: if `save` rejects, the onboarding isn't dismissed.
        await save(ONBOARDING, true);
        setShowOnboarding(false);
      },
      goToHome,
      setGoToHome,
      levelUp,
    }),
    [
      bsData,
      cleanBSData,
      cleanModalData,
      goToHome,
      isLoggedIn,
      levelUp,
      modalData,
      saldoPuntos,
      setUserLevel,
      showOnboarding,
      signOut,
      tierLevel,
      userLevel,
    ],
  );
  return <AppContext.Provider value={value}>{children}</AppContext.Provider>;
}
