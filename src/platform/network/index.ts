import NetInfo from '@react-native-community/netinfo';

/** A state that the device can't tell counts as not connected. */
export const isConnected = async (): Promise<boolean> =>
  (await NetInfo.fetch()).isConnected === true;
