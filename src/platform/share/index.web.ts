import { showAlert } from '../alert';
import type { ShareText } from './types';

/** Many desktop browsers have no share sheet: there the text is copied. */
export const shareText: ShareText = async message => {
  // Typed as if every browser had one.
  if ((navigator as Partial<Navigator>).share) return navigator.share({ text: message });
  await navigator.clipboard.writeText(message);
  showAlert({
    title: 'Texto copiado',
    message: 'Pégalo donde quieras compartirlo.',
    buttons: [{ text: 'Entendido' }],
  });
};
