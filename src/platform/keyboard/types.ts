/*
 * Types the foot's props: its content, and optionally a layout callback.
 */
import { type ReactNode } from 'react';
import { type ViewProps } from 'react-native';

export interface KeyboardFootProps extends Pick<ViewProps, 'onLayout'> {
  children: ReactNode;
}
