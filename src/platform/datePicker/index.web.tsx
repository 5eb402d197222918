/*
 * Renders nothing itself: when `visible` turns true, an effect builds a date input and hands it to
 * `openDialog`, whose buttons call `onConfirm` with the field's text or `onCancel`. What
 * `openDialog` returns serves as the effect's cleanup, so it runs when `visible` changes or the
 * component goes.
 */
import { useEffect, useEffectEvent } from 'react';

import { openDialog } from '../alert/dialog';
import type { DatePickerComponent } from './types';

export type { DatePickerProps } from './types';

/** The browser's own date field in a dialog, which keeps to the bounds. */
export const DatePicker: DatePickerComponent = props => {
  const open = useEffectEvent(() => {
    const { title, confirmText = 'Aceptar', cancelText = 'Cancelar', date } = props;
    const { earliest, latest, onConfirm, onCancel } = props;
    const field = Object.assign(document.createElement('input'), {
      type: 'date',
      required: true,
      min: earliest,
      max: latest,
      value: date,
      style: 'font:17px Rubik-Regular,sans-serif;padding:10px;margin:0 20px 20px',
    });
    field.setAttribute('aria-label', title);
    return openDialog({
      title,
      message: '',
      field,
      buttons: [
        { text: cancelText, style: 'cancel', onPress: onCancel },
        { text: confirmText, onPress: () => onConfirm(field.value) },
      ],
    });
  });
  // The dialog keeps the props it was opened with: a new `date` or title doesn't open it again.
  useEffect(() => (props.visible ? open() : undefined), [props.visible]);
  return null;
};
