import type { ReactNode } from 'react';

/** All dates are calendar days, "YYYY-MM-DD". */
export interface DatePickerProps {
  visible: boolean;
  title: string;
  /** On its buttons. */
  confirmText?: string;
  cancelText?: string;
  date: string;
  earliest: string;
  latest: string;
  onConfirm: (date: string) => void;
  onCancel: () => void;
}

export type DatePickerComponent = (props: DatePickerProps) => ReactNode;
