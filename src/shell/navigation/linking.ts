import {
  getPathFromState,
  type LinkingOptions,
  type ParamListBase,
  type PathConfigMap,
} from '@react-navigation/native';

import { config } from '@/core/config';
import { SCREEN_NAMES } from '@/core/navigation';
import { canOpenLink, initialLink, onLink, openLink } from '@/platform/links';
import { push } from '@/platform/push';

import { reportFailure } from '../reportFailure';

const PUSH_LINK_DELAY = 3000;

const prefixes = () => [`${config('DEEP_LINK')}://`, `https://${config('POW_LINK')}/`];

const isOwnOrWeb = (link: string) =>
  /^https?:\/\//i.test(link) || prefixes().some(prefix => link.startsWith(prefix));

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

const paths = {
  [SCREEN_NAMES.VELARI]: {
    screens: {
      [SCREEN_NAMES.HOME]: 'VELARI/HOME/:deepTheme?',
      [SCREEN_NAMES.EL_CLUB]: 'VELARI/EL_CLUB',
      [SCREEN_NAMES.RESTAURANTS]: 'VELARI/RESTAURANTS/:deepTheme?/:mapList?',
      [SCREEN_NAMES.PROMOTIONS]: {
        path: 'VELARI/PROMOTIONS',
        screens: {
          [SCREEN_NAMES.PROMOS_TAB]: SCREEN_NAMES.PROMOS_TAB,
          [SCREEN_NAMES.OCIO_TAB]: SCREEN_NAMES.OCIO_TAB,
          [SCREEN_NAMES.CANJEADAS_TAB]: SCREEN_NAMES.CANJEADAS_TAB,
        },
      },
      [SCREEN_NAMES.PROMOTION_DETAIL]: 'VELARI/PROMOTION_DETAIL/:tabName/:id',
      [SCREEN_NAMES.PROMOTION_PAY_GO]: 'VELARI/PROMOTION_PAY_GO/:tabName/:id',
      [SCREEN_NAMES.NOTIFICATION_SCREEN]: 'VELARI/NOTIFICATION_SCREEN/:from?',
      [SCREEN_NAMES.PRIVACY_POLICY]: 'VELARI/PRIVACY_POLICY/:kind?',
      [SCREEN_NAMES.QUESTION_ANSWER]: 'VELARI/QUESTION_ANSWER/:questionId',
    },
  },
} as PathConfigMap<ParamListBase>;

/** Names and ids make the path, flags may follow. No record or text that a screen was given does. */
const addressOf: typeof getPathFromState = (...state) => {
  const [path = '', query = ''] = getPathFromState(...state).split('?');
  const flags = query.split('&').filter(parameter => /=(true|false)$/.test(parameter));
  return [path, ...(flags.length ? [flags.join('&')] : [])].join('?');
};

/** Every link leads into the main stack; segments with a question mark become route parameters. */
export const linking = (): LinkingOptions<ParamListBase> => ({
  prefixes: prefixes(),
  config: { screens: paths },
  getPathFromState: addressOf,
  getInitialURL: async () => {
    await followLaunchingNotification().catch(reportFailure('The notification could not be read'));
    return initialLink();
  },
  subscribe: onLink,
});
