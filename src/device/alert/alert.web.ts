import type { AlertButton } from 'react-native';

import { alertStyles } from './alertStyles.web';
import type { ShowAlert } from './types';

type WaitingAlert = { title: string; message?: string; buttons: AlertButton[] };

const waiting: WaitingAlert[] = [];
let isShowing = false;

/** A browser's `Alert` does nothing, so this draws one. Alerts that come together show in turn. */
export const showAlert: ShowAlert = (title, message, buttons) => {
  waiting.push({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }] });
  if (!isShowing) showNext();
};

function showNext() {
  const next = waiting.shift();
  isShowing = next !== undefined;
  if (next) open(next);
}

function open({ title, message, buttons }: WaitingAlert) {
  let chosen: AlertButton | undefined;
  // Without a way out among the buttons the question has to be answered.
  const wayOut =
    buttons.find((button) => button.style === 'cancel') ??
    (buttons.length === 1 ? buttons[0] : undefined);

  const dialog = element('dialog', 'kovalo-alert');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  if (!wayOut) dialog.setAttribute('closedby', 'none');

  const row = element('div', 'kovalo-alert-buttons');
  for (const button of buttons) {
    const drawn = element('button', `kovalo-alert-${button.style ?? 'default'}`, button.text);
    drawn.type = 'button';
    drawn.autofocus = button === (wayOut ?? buttons.at(-1));
    drawn.addEventListener('click', () => {
      chosen = button;
      dialog.close();
    });
    row.append(drawn);
  }

  dialog.append(element('style', '', alertStyles), element('h2', '', title));
  if (message) dialog.append(element('p', '', message));
  dialog.append(row);
  dialog.addEventListener('cancel', (event) => {
    if (wayOut) chosen = wayOut;
    else event.preventDefault();
  });
  dialog.addEventListener('close', () => {
    dialog.remove();
    try {
      chosen?.onPress?.();
    } finally {
      showNext();
    }
  });
  document.body.append(dialog);
  dialog.showModal();
}

function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  className: string,
  text?: string,
): HTMLElementTagNameMap[Name] {
  const created = document.createElement(name);
  created.className = className;
  if (text !== undefined) created.textContent = text;
  return created;
}
