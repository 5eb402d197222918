/*
 * Builds a modal alert from plain page elements and shows it at once. Buttons and Escape both end
 * in `press`, which closes the dialog before it calls the button's handler. The caller gets a
 * function that closes it without calling any handler.
 */
import { addSpareStep } from '../backKey/steps';
import type { AlertButton, AlertContent } from './types';

interface DialogContent extends AlertContent {
  /** Stands between the message and the buttons. */
  field?: HTMLInputElement;
}

const styles = {
  dialog:
    'border:0;outline:0;border-radius:14px;padding:20px 0 0;width:min(300px,84vw);font:15px/21px Rubik-Regular,sans-serif;color:#434343;text-align:center',
  title: 'margin:0 20px 8px;font:17px/22px Rubik-Medium,sans-serif;color:#000',
  message: 'margin:0 20px 20px;white-space:pre-line',
  buttons: 'display:flex;border-top:1px solid #dfdfdf',
  button:
    'flex:1;min-height:48px;border:0;background:none;font:16px Rubik-Medium,sans-serif;color:#0076A9;cursor:pointer',
};

/**
 * A string assigned to `style` becomes the element's inline CSS, and the text is set as text, so
 * markup in a message shows literally.
 */
const element = <K extends keyof HTMLElementTagNameMap>(tag: K, style: string, text = '') =>
  Object.assign(document.createElement(tag), { textContent: text, style });

/** A dialog of the page, for browsers: they draw alerts of their own without named buttons. */
export function openDialog({ title, message, buttons, field }: DialogContent): () => void {
  const dialog = element('dialog', styles.dialog);
  const heading = element('h2', styles.title, title);
  const text = element('p', styles.message, message);
  const row = element('div', styles.buttons);
  heading.id = 'system-alert-title';
  text.id = 'system-alert-message';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-labelledby', heading.id);
  dialog.setAttribute('aria-describedby', text.id);

  const close = () => {
    dialog.close();
    dialog.remove();
  };
  const press = ({ style, onPress }: AlertButton) => {
    // An invalid field keeps the dialog open for all buttons but cancel. Without a field the check
    // gives undefined, not false, and the press goes on.
    if (style !== 'cancel' && field?.reportValidity() === false) return;
    close();
    onPress?.();
  };
  for (const content of buttons) {
    const button = element('button', styles.button, content.text);
    button.onclick = () => press(content);
    row.append(button);
  }
  const cancel = (event: Event) => {
    // The browser would otherwise close the dialog by itself, without the cancel button's handler.
    // If there is no such button, Escape leaves the dialog open.
    event.preventDefault();
    const button = buttons.find(({ style }) => style === 'cancel');
    if (button) press(button);
  };
  dialog.oncancel = cancel;
  // What lies behind closes when Escape is let go, so the dialog keeps the key until then.
  dialog.tabIndex = -1;
  dialog.onkeydown = event => void (event.key === 'Escape' && event.preventDefault());
  dialog.onkeyup = event => {
    // Keeps the release of the key from listeners further up the page.
    event.stopPropagation();
    if (event.key === 'Escape') cancel(event);
  };
  dialog.append(heading, text, ...(field ? [field] : []), row);
  addSpareStep();
  // Must come before `showModal`, which throws for a dialog that isn't in the document.
  document.body.append(dialog);
  dialog.showModal();
  return close;
}
