/** Names this device: the same text at every start. */
export type DeviceId = () => Promise<string>;
