import { type ComponentType, lazy } from 'react';

import { SCREEN_NAMES, type ScreenName } from '@/core/navigation';

import { PlainScreen } from './PlainScreen';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each screen knows its own properties
type Screen = ComponentType<any>;

/** A screen's code is loaded when it first opens. */
const screen = (load: () => Promise<Screen>): Screen =>
  lazy(async () => ({ default: await load() }));

const account = () => import('@/features/account/screens');
const content = () => import('@/features/content/screens');

const screens: Partial<Record<ScreenName, Screen>> = {
  [SCREEN_NAMES.WELCOME]: screen(async () => (await account()).WelcomeScreen),
  [SCREEN_NAMES.FAVORITE_BRAND]: screen(async () => (await account()).FavoriteBrandScreen),
  [SCREEN_NAMES.ONBOARDING]: screen(async () => (await content()).OnboardingScreen),
  [SCREEN_NAMES.PROMOTIONS]: screen(async () => (await import('./PromotionsTabs')).PromotionsTabs),
  [SCREEN_NAMES.PROFILE]: screen(async () => (await import('./ProfileNavigator')).ProfileNavigator),
};

/** The screen of a route; one that is still to come shows the route's name. */
export const screenOf = (name: ScreenName): Screen => screens[name] ?? PlainScreen;
