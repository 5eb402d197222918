/*
 * Offers a soft shadow, cast slightly downwards, as a style for several components.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme';

export const sharedStyles = StyleSheet.create({
  boxShadow2: {
    shadowColor: Colors.general.neutral.black,
    shadowOpacity: 0.25,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
  },
});
