import {
  getPathFromState,
  type LinkingOptions,
  type ParamListBase,
  type PathConfigMap,
} from '@react-navigation/native';

import { isOwnAddress, ownAddresses, SCREEN_NAMES } from '@/core/navigation';
import { canOpenLink, initialLink, onLink, openLink } from '@/platform/links';
import { push } from '@/platform/push';

import { reportFailure } from '../reportFailure';
import { mainRoutes, type Route } from './routes';

const PUSH_LINK_DELAY = 3000;

const isOwnOrWeb = (link: string) => /^https?:\/\//i.test(link) || isOwnAddress(link);

/** Opens the link of the notification that launched the app, once the first screen stands. */
export async function followLaunchingNotification() {
  const link = (await push.launchingData())?._od;
  if (typeof link !== 'string') return;
  if (isOwnOrWeb(link) && (await canOpenLink(link)))
    setTimeout(
      () => openLink(link).catch(reportFailure('The notification’s link could not be opened')),
      PUSH_LINK_DELAY,
    );
  else console.log('cannot open this link');
}

const pathOf = ({ name, address = [] }: Route) =>
  [SCREEN_NAMES.VELARI, name, ...address.map(parameter => `:${parameter}`)].join('/');

const tabsOf = ({ tabs }: Route) => tabs && Object.fromEntries(tabs.map(tab => [tab, tab]));

/** Every link leads into the main stack. */
const screens = Object.fromEntries(
  mainRoutes
    .filter(({ address }) => address)
    .map(route => [route.name, { path: pathOf(route), screens: tabsOf(route) }]),
);

/** Names and ids make the path, flags may follow. No record or text that a screen was given does. */
const addressOf: typeof getPathFromState = (...state) => {
  const [path = '', query = ''] = getPathFromState(...state).split('?');
  const flags = query.split('&').filter(parameter => /=(true|false)$/.test(parameter));
  return [path, ...(flags.length ? [flags.join('&')] : [])].join('?');
};

export const linking = (): LinkingOptions<ParamListBase> => ({
  prefixes: ownAddresses(),
  config: { screens: { [SCREEN_NAMES.VELARI]: { screens } } as PathConfigMap<ParamListBase> },
  getPathFromState: addressOf,
  getInitialURL: async () => {
    await followLaunchingNotification().catch(reportFailure('The notification could not be read'));
    return initialLink();
  },
  subscribe: onLink,
});
