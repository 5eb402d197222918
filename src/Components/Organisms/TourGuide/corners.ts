import { type ViewStyle } from 'react-native';

/** One radius, or one for each corner that has any. */
export type Corners =
  | number
  | Pick<
      ViewStyle,
      | 'borderTopLeftRadius'
      | 'borderTopRightRadius'
      | 'borderBottomLeftRadius'
      | 'borderBottomRightRadius'
    >;

export const cornerStyle = (corners: Corners) =>
  typeof corners === 'number' ? { borderRadius: corners } : corners;
