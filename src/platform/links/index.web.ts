import { recordCall } from '../recordedCalls';

export const openLink = async (url: string): Promise<void> => {
  recordCall('links', 'openLink', url);
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
  // A page runs what stands in such an address; a phone has no application for it.
  else if (/^(javascript|data|vbscript):/i.test(url.trim()))
    throw new Error('No application opens this link');
  else window.location.assign(url);
};

export const canOpenLink = async (url: string): Promise<boolean> => URL.canParse(url);

// The navigation container reads the page's address by itself.
export const initialLink = async (): Promise<string | null> => null;
export const onLink = (_listener: (url: string) => void) => () => undefined;

export const openAppSettings = async (): Promise<void> => recordCall('links', 'openAppSettings');
