/*
 * Plays the part of the push service within a browser page. A notification comes from
 * `window.kovaloLaunchPush`, read once when the module loads, or from a `kovalo:push` event, which
 * shows a banner once `showPushInForeground` has been called. A click on the banner makes a
 * response, which is remembered as the last one and given to the listeners.
 */
import type { Push, PushContent, PushResponse } from './types';

declare global {
  interface Window {
    /** The notification whose tap opened the page. */
    kovaloLaunchPush?: PushContent;
  }
  interface WindowEventMap {
    /** Delivers a notification to the running app, as the push service does on a phone. */
    'kovalo:push': CustomEvent<PushContent>;
  }
}

/**
 * A new id for each response keeps two taps on the same content apart.
 */
const toResponse = (content: PushContent): PushResponse => ({ id: crypto.randomUUID(), content });

/**
 * Made once for each load of the page, so that repeated calls give the same token.
 */
const token = { data: `browser-${crypto.randomUUID()}`, type: 'android' };
const listeners = new Set<(response: PushResponse) => void>();
let lastResponse = window.kovaloLaunchPush ? toResponse(window.kovaloLaunchPush) : null;

export const isPushAvailable: Push['isPushAvailable'] = true;
export const preparePushChannel: Push['preparePushChannel'] = async () => {};
// The app draws its notifications itself, so the browser's permission is not needed.
export const hasPushPermission: Push['hasPushPermission'] = async () => true;
export const requestPushPermission: Push['requestPushPermission'] = async () => true;
export const getPushToken: Push['getPushToken'] = async () => token;
export const getLastPushResponse: Push['getLastPushResponse'] = async () => lastResponse;

export const onPushTap: Push['onPushTap'] = (listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const forgetPushes: Push['forgetPushes'] = async () => {
  lastResponse = null;
};

export const endPushes: Push['endPushes'] = async () => {};

/**
 * The same function is added each time, so a second call does not lead to two banners.
 */
export const showPushInForeground: Push['showPushInForeground'] = () =>
  window.addEventListener('kovalo:push', showBanner);

function showBanner({ detail: content }: CustomEvent<PushContent>) {
  const banner = document.createElement('button');
  // A manual popover lies in the top layer, above open dialogs, and a press elsewhere does not
  // close it.
  banner.popover = 'manual';
  banner.style.cssText = bannerStyle;
  banner.dataset.testid = 'push-notification';
  const title = document.createElement('strong');
  title.textContent = content.title ?? '';
  // Strings are appended as text nodes, so markup in a notification appears as plain characters.
  banner.append(title, document.createElement('br'), content.body ?? '');
  banner.addEventListener('click', () => {
    banner.remove();
    // Set before the listeners run, so that one asking for the last response finds this tap.
    lastResponse = toResponse(content);
    for (const listener of listeners) listener(lastResponse);
  });
  document.body.append(banner);
  banner.showPopover();
  // Does nothing when a click has already removed the banner.
  setTimeout(() => banner.remove(), 5000);
}

const bannerStyle = `
  inset: 12px 12px auto 12px; width: auto; margin: 0 auto; max-width: 420px; padding: 14px 18px;
  border: 0; border-radius: 18px; text-align: left; cursor: pointer; color: #fff;
  background: #2c2f34; box-shadow: 0 8px 32px rgb(0 0 0 / 32%);
  font: 400 14px/20px Roboto_400Regular, Roboto, system-ui, sans-serif;`;
