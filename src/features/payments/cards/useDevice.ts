import { useEffect, useState } from 'react';

import { sha256 } from '@/platform/digest';
import { deviceId } from '@/platform/deviceId';
import { ipAddress } from '@/platform/network';

/** The customer number that stands for a guest on this device: "9" and at most twelve digits. */
export async function zorvoId(device: string): Promise<string> {
  // Back ends know guests by this very rounding: an exact remainder gives other numbers.
  return `9${Number(`0x${await sha256(device)}`) % 1e12}`;
}

/** None where the device has no id. */
export async function getZorvoId(): Promise<string | undefined> {
  const device = await deviceId();
  return device ? zorvoId(device) : undefined;
}

async function getDeviceIPAddress(): Promise<string | undefined> {
  try {
    return await ipAddress();
  } catch (failure) {
    console.error('The network address could not be read', failure);
    return undefined;
  }
}

/** Who this device is to back ends when nobody is signed in. */
export function useDevice() {
  const [known, setKnown] = useState<{ deviceID?: string; incognitoID?: string }>({});
  useEffect(() => {
    let isShown = true;
    Promise.all([deviceId(), getZorvoId()]).then(
      ([deviceID, incognitoID]) => isShown && setKnown({ deviceID, incognitoID }),
      (failure: unknown) => console.error('The device’s id could not be read', failure),
    );
    return () => {
      isShown = false;
    };
  }, []);
  return { ...known, getZorvoId, getDeviceIPAddress };
}
