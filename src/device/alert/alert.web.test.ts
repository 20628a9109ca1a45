/** @jest-environment jsdom */
import { showAlert } from './alert.web';

const dialogs = () => [...document.querySelectorAll('dialog')];
const press = (text: string) =>
  [...document.querySelectorAll('button')].find((button) => button.textContent === text)?.click();

// The test page knows dialogs but cannot open them.
HTMLDialogElement.prototype.showModal = function () {
  this.open = true;
};
HTMLDialogElement.prototype.close = function () {
  this.dispatchEvent(new Event('close'));
};

const escape = () => {
  const event = new Event('cancel', { cancelable: true });
  if (dialogs()[0]?.dispatchEvent(event)) dialogs()[0]?.close();
};

afterEach(() => dialogs().forEach((dialog) => dialog.close()));

it('shows alerts in turn, also one that an answer opens', () => {
  showAlert('First', undefined, [{ text: 'Next', onPress: () => showAlert('Third') }]);
  showAlert('Second');
  const seen = [];
  for (const answer of ['Next', 'OK', 'OK']) {
    seen.push(...dialogs().map((dialog) => dialog.querySelector('h2')?.textContent));
    press(answer);
  }
  expect(seen).toEqual(['First', 'Second', 'Third']);
  expect(dialogs()).toHaveLength(0);
});

it('shows a notice once until it is closed, and every question', () => {
  const ask = () => showAlert('Leave?', 'Now', [{ text: 'Yes' }]);
  for (let time = 0; time < 3; time++) {
    showAlert('No connection', 'Try again');
    showAlert('No connection', 'Later');
  }
  ask();
  ask();
  const seen = [];
  while (dialogs().length > 0) {
    seen.push(dialogs().map(({ textContent }) => textContent?.match(/(again|Later|Now)/)?.[0]));
    document.querySelector('button')?.click();
  }
  expect(seen.flat()).toEqual(['again', 'Later', 'Now', 'Now']);
  showAlert('No connection', 'Try again');
  expect(dialogs()).toHaveLength(1);
});

it('takes Escape for the cancel button, and refuses it when an answer is needed', () => {
  const cancel = jest.fn();
  showAlert('Leave?', '', [{ text: 'No', style: 'cancel', onPress: cancel }, { text: 'Yes' }]);
  escape();
  expect(cancel).toHaveBeenCalledTimes(1);

  showAlert('Which one?', '', [{ text: 'This' }, { text: 'That' }]);
  escape();
  expect(dialogs()).toHaveLength(1);
});
