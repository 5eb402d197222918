import type { ShowAlert } from './types';

export type { AlertButton, AlertContent } from './types';

const styles = {
  dialog:
    'border:0;border-radius:14px;padding:20px 0 0;width:min(300px,84vw);font:15px/21px Rubik-Regular,sans-serif;color:#434343;text-align:center',
  title: 'margin:0 20px 8px;font:17px/22px Rubik-Medium,sans-serif;color:#000',
  message: 'margin:0 20px 20px;white-space:pre-line',
  buttons: 'display:flex;border-top:1px solid #dfdfdf',
  button:
    'flex:1;min-height:48px;border:0;background:none;font:16px Rubik-Medium,sans-serif;color:#0076A9;cursor:pointer',
};

const element = <K extends keyof HTMLElementTagNameMap>(tag: K, style: string, text = '') =>
  Object.assign(document.createElement(tag), { textContent: text, style });

/** Browsers draw their own alerts without named buttons, so this one is a dialog of the page. */
export const showAlert: ShowAlert = ({ title, message, buttons }) => {
  const dialog = element('dialog', styles.dialog);
  const heading = element('h2', styles.title, title);
  const text = element('p', styles.message, message);
  const row = element('div', styles.buttons);
  heading.id = 'system-alert-title';
  text.id = 'system-alert-message';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-labelledby', heading.id);
  dialog.setAttribute('aria-describedby', text.id);

  const press = (onPress?: () => void) => {
    dialog.close();
    dialog.remove();
    onPress?.();
  };
  for (const { text: label, onPress } of buttons) {
    const button = element('button', styles.button, label);
    button.onclick = () => press(onPress);
    row.append(button);
  }
  dialog.oncancel = event => {
    event.preventDefault();
    const cancel = buttons.find(({ style }) => style === 'cancel');
    if (cancel) press(cancel.onPress);
  };
  dialog.append(heading, text, row);
  document.body.append(dialog);
  dialog.showModal();
};
