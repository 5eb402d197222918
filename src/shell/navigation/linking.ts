import {
  getPathFromState,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { isOwnAddress, ownAddresses, SCREEN_NAMES } from '@/core/navigation';
import { canOpenLink, initialLink, onLink, openLink } from '@/platform/links';
import { push } from '@/platform/push';

import { reportFailure } from '../reportFailure';
import { mainRoutes, profileRoutes, type Route } from './routes';

const PUSH_LINK_DELAY = 3000;

/**
 * Opens the link of the notification that launched the app, once the first screen stands. The app's
 * own addresses arrive as any link does: opened from within, an iPhone takes them to the browser.
 */
export async function followLaunchingNotification(arrive: (link: string) => void) {
  const link = (await push.launchingData())?._od;
  if (typeof link !== 'string') return;
  const isOwn = isOwnAddress(link);
  if (!isOwn && !(/^https?:\/\//i.test(link) && (await canOpenLink(link)))) {
    console.log('cannot open this link');
    return;
  }
  setTimeout(() => {
    if (isOwn) arrive(link);
    else openLink(link).catch(reportFailure('The notification’s link could not be opened'));
  }, PUSH_LINK_DELAY);
}

const pathOf = (stack: string, { name, address = [] }: Route) =>
  [stack, name, ...address.map(parameter => `:${parameter}`)].join('/');

const tabsOf = ({ tabs }: Route) => tabs && Object.fromEntries(tabs.map(tab => [tab, tab]));

const linked = (stack: string, routes: Route[]) =>
  Object.fromEntries(
    routes
      .filter(({ address }) => address)
      .map(route => [route.name, { path: pathOf(stack, route), screens: tabsOf(route) }]),
  );

const { VELARI, PROFILE, MY_ACCOUNT_SCREEN } = SCREEN_NAMES;
/** The member's own pages open over the home and the account, where the way back leads. */
const config = {
  initialRouteName: VELARI,
  screens: {
    [VELARI]: { screens: linked(VELARI, mainRoutes) },
    [PROFILE]: {
      initialRouteName: MY_ACCOUNT_SCREEN,
      screens: linked(PROFILE, profileRoutes),
    },
  },
} as LinkingOptions<ParamListBase>['config'];

/** Names and ids make the path, flags may follow. No record or text that a screen was given does. */
const addressOf: typeof getPathFromState = (...state) => {
  const [path = '', query = ''] = getPathFromState(...state).split('?');
  const flags = query.split('&').filter(parameter => /=(true|false)$/.test(parameter));
  return [path, ...(flags.length ? [flags.join('&')] : [])].join('?');
};

export function linking(): LinkingOptions<ParamListBase> {
  let arrive = (_link: string) => {};
  return {
    prefixes: ownAddresses(),
    config,
    getPathFromState: addressOf,
    getInitialURL: async () => {
      await followLaunchingNotification(link => arrive(link)).catch(
        reportFailure('The notification could not be read'),
      );
      return initialLink();
    },
    subscribe: listener => {
      arrive = listener;
      return onLink(listener);
    },
  };
}
