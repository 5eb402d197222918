import NetInfo from '@react-native-community/netinfo';

/** A state that the device can't tell counts as not connected. */
export const isConnected = async (): Promise<boolean> =>
  (await NetInfo.fetch()).isConnected === true;

/** The device's own address. Phones tell none for a mobile connection, which leaves it unspecified. */
export async function ipAddress(): Promise<string> {
  const state = await NetInfo.fetch();
  return (state.type === 'wifi' && state.details.ipAddress) || '0.0.0.0';
}
