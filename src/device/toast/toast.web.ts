import type { ShowSystemToast } from './types';

const LONG_DURATION = 3500;
const DURATION = LONG_DURATION + 300;

let place: HTMLElement | undefined;

export const showSystemToast: ShowSystemToast = (text) => {
  place ??= createPlace();
  // Hidden and shown again, the toast lies above dialogs that opened since.
  place.hidePopover();
  place.showPopover();

  const toast = document.createElement('div');
  toast.textContent = text;
  toast.style.cssText = toastStyle;
  // One at a time: several would lie over the buttons of a page.
  place.replaceChildren(toast);
  toast.animate([{ opacity: 0 }, { opacity: 1 }], 150);
  setTimeout(() => toast.remove(), DURATION);
};

function createPlace() {
  const created = document.createElement('div');
  created.popover = 'manual';
  created.role = 'status';
  created.style.cssText = placeStyle;
  document.body.append(created);
  return created;
}

/** Above a composer with files and above the buttons of a page: these are what many toasts speak of. */
const placeStyle = `
  inset: auto 0 176px 0;
  width: auto; margin: 0 24px; padding: 0; border: 0; background: none; overflow: visible;
  pointer-events: none; text-align: center;`;

const toastStyle = `
  width: fit-content; max-width: 100%; box-sizing: border-box; margin: 8px auto 0;
  padding: 12px 20px; border-radius: 24px; color: #fff; background: #383c42;
  box-shadow: 0 4px 16px rgb(0 0 0 / 24%); overflow-wrap: anywhere;
  font: 400 14px/20px Roboto_400Regular, Roboto, system-ui, sans-serif;`;
