import { type ComponentType } from 'react';

import { SCREEN_NAMES, type ScreenName } from '@/core/navigation';

import { loadedOnOpening as screen } from './loadedOnOpening';
import { PlainScreen } from './PlainScreen';

const account = () => import('@/features/account/screens');
const content = () => import('@/features/content/screens');

// By itself, so that the start waits for no other screen's code.
const welcome = screen(
  async () => (await import('@/features/account/screens/WelcomeScreen')).WelcomeScreen,
);

/** Loads what a start without a link opens with, so that it shows at once. */
export const preloadFirstScreen = welcome.load;

const screens: Partial<Record<ScreenName, ComponentType>> = {
  [SCREEN_NAMES.WELCOME]: welcome.Screen,
  [SCREEN_NAMES.FAVORITE_BRAND]: screen(async () => (await account()).FavoriteBrandScreen).Screen,
  [SCREEN_NAMES.ONBOARDING]: screen(async () => (await content()).OnboardingScreen).Screen,
  [SCREEN_NAMES.PROMOTIONS]: screen(async () => (await import('./PromotionsTabs')).PromotionsTabs)
    .Screen,
  [SCREEN_NAMES.PROFILE]: screen(async () => (await import('./ProfileNavigator')).ProfileNavigator)
    .Screen,
};

/** The screen of a route; one that is still to come shows the route's name. */
export const screenOf = (name: ScreenName): ComponentType => screens[name] ?? PlainScreen;
