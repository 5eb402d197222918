import { Share } from 'react-native';

/** The system's share sheet; fails when there is none. */
export const shareText = async (message: string): Promise<void> => {
  await Share.share({ message });
};
