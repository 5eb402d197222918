import { type ReactNode } from 'react';

import { Pressable, type PressableProps } from '../Pressable';
import { type TileMode } from './tiles';

export interface TileProps extends Omit<PressableProps, 'children' | 'disabled'> {
  label?: string;
  icon?: string;
  mode?: TileMode;
  /** White ground with a coloured icon. */
  white?: boolean;
  disabled?: boolean;
  /** A disabled tile that has this can still be pressed, to say why it is disabled. */
  onDisabledPress?: PressableProps['onPress'];
}

interface TilePressableProps extends Omit<TileProps, 'icon' | 'mode' | 'white'> {
  children: ReactNode;
}

export function TilePressable({
  label,
  disabled,
  onPress,
  onDisabledPress,
  ...rest
}: TilePressableProps) {
  return (
    <Pressable
      accessibilityLabel={label}
      {...rest}
      aria-disabled={disabled}
      disabled={disabled && !onDisabledPress}
      onPress={disabled ? onDisabledPress : onPress}
    />
  );
}
