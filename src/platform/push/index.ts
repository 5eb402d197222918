/*
 * Push on phones is shared by two libraries: Expo's asks for permission and hands over the last
 * notification response, while the Marketing Cloud SDK switches push on and off and holds the
 * contact key.
 */
import * as Notifications from 'expo-notifications';
import MarketingCloud from 'react-native-marketingcloudsdk';

import type { Push } from './types';

export type { Push } from './types';

export const push: Push = {
  requestPermission: async () => (await Notifications.requestPermissionsAsync()).granted,
  enable: () => MarketingCloud.enablePush(),
  disable: async () => MarketingCloud.disablePush(),
  launchingData: async () => {
    const request = Notifications.getLastNotificationResponse()?.notification.request;
    if (!request) return undefined;
    const { trigger, content } = request;
    // Android keeps the fields of a remote message beside the content, iOS in the payload.
    const remote =
      trigger && 'remoteMessage' in trigger
        ? trigger.remoteMessage?.data
        : trigger && 'payload' in trigger
          ? trigger.payload
          : undefined;
    // On equal names the remote fields win. Spreading undefined adds nothing, so without them the
    // content's data stands alone.
    return { ...content.data, ...remote };
  },
  contactKey: () => MarketingCloud.getContactKey(),
  setContactKey: key => MarketingCloud.setContactKey(key),
};
