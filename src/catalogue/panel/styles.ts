/*
 * Holds the styles shared by the inputs, options and texts of the panel, built on the general text
 * styles of the theme.
 */
import { StyleSheet } from 'react-native';

import { Colors, generalStyles, strongStyles } from '@/theme';

const { neutral, info } = Colors.general;

/**
 * The theme's styles are flattened to plain objects before being spread, and the keys after a
 * spread override it. `chosen` is laid over `option`, so it sets only what differs.
 */
export const panelStyles = StyleSheet.create({
  field: {
    ...StyleSheet.flatten(generalStyles),
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: neutral[500],
    color: neutral[600],
    backgroundColor: neutral.white,
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  option: {
    minHeight: 44,
    minWidth: 44,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: neutral[500],
  },
  chosen: { borderColor: info[300], backgroundColor: info[100] },
  text: { ...StyleSheet.flatten(generalStyles), color: neutral[600] },
  heading: { ...StyleSheet.flatten(strongStyles), color: neutral[600], marginBottom: 8 },
});
