import type { AlertButton } from 'react-native';

import { alertStyles } from './alertStyles.web';
import { showInTurn } from './showInTurn';

/** A browser's `Alert` does nothing, so this draws one. */
export const { showAlert } = showInTurn(
  ({ title, message, buttons = [{ text: 'OK' }] }, onClose) => {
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
      drawn.addEventListener('click', () => {
        chosen = button;
        shield(drawn.getBoundingClientRect());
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
        onClose();
      }
    });
    document.body.append(dialog);
    dialog.showModal();
    // On a button, the next blank of whoever is typing would press it unread.
    dialog.tabIndex = -1;
    dialog.focus();
  },
);

/**
 * The second tap of a double tap must not press what was below the button. It lands within a finger's
 * width of the first, so whoever taps or swipes elsewhere is heard at once.
 */
function shield({ x, y, width, height }: DOMRect) {
  const shade = element('div', '');
  shade.style.cssText = `position: fixed; z-index: 10000; left: ${x}px; top: ${y}px;
    box-sizing: content-box; width: ${width}px; height: ${height}px; margin: -12px; padding: 12px;`;
  document.body.append(shade);
  setTimeout(() => shade.remove(), 300);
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
