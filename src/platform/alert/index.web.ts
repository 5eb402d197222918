/*
 * Hands the alert's content on to the browser dialog and returns nothing.
 */
import { openDialog } from './dialog';
import type { ShowAlert } from './types';

export type { AlertButton, AlertContent } from './types';

export const showAlert: ShowAlert = content => {
  openDialog(content);
};
