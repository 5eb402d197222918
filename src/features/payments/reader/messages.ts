import type { ModalMessageData } from '../table/ModalMessage';

/** Without `handleBack` its button leads back to the first screen. */
export type ReaderMessage = Omit<ModalMessageData, 'handleBack'> & { handleBack?: () => void };

export const NO_RESTAURANT: ReaderMessage = {
  icon: 'cloud-slash',
  title: 'Algo salió mal',
  msg: 'No hemos podido encontrar el restaurante. Por favor intenta con otro códico QR.',
};
