import { createContext, use, useId } from 'react';

/** The id that the title of the dialog around takes: the dialog is called by it. */
export const DialogTitle = createContext<string | undefined>(undefined);

/** A dialog's name: the given label, or else the title inside, which finds its id in `DialogTitle`. */
export function useDialogName(label?: string) {
  const titleId = useId();
  const name = label ? { 'aria-label': label } : { 'aria-labelledby': titleId };
  return { titleId, name };
}

/** For a panel that is a dialog of its own, unless a modal layer around it is one already. */
export function usePanelDialog(label?: string) {
  const around = use(DialogTitle);
  const { titleId, name } = useDialogName(label);
  return around
    ? { titleId: around, dialog: undefined }
    : { titleId, dialog: { role: 'dialog', ...name } as const };
}
