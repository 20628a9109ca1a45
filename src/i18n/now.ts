import { useSyncExternalStore } from 'react';

import { onAppStateChange } from '@/device/appState/onAppStateChange';

const MINUTE_MS = 60_000;

/** The beginning of the current minute: so all that stands on the screen agrees. */
export const getNow = () => Math.floor(Date.now() / MINUTE_MS) * MINUTE_MS;

/**
 * A value that depends on the time, such as the age of a post. It is read again every minute and
 * when the app comes to the front; the component is drawn again only when it has changed.
 */
export const useAsOfNow = <Value extends string | number | boolean>(read: () => Value): Value =>
  useSyncExternalStore(subscribe, readOnceAMinute(read));

/** Memoises the value for the current minute, since React reads it several times while it draws. */
function readOnceAMinute<Value>(read: () => Value): () => Value {
  let latest: { minute: number; value: Value } | undefined;
  return () => {
    const minute = getNow();
    if (latest?.minute !== minute) latest = { minute, value: read() };
    return latest.value;
  };
}

const listeners = new Set<() => void>();
let stop = () => {};

function subscribe(listener: () => void) {
  if (listeners.size === 0) stop = start();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) stop();
  };
}

function start() {
  const tell = () => listeners.forEach((listener) => listener());
  let timer: ReturnType<typeof setTimeout>;
  const waitForNextMinute = () => {
    timer = setTimeout(
      () => {
        tell();
        waitForNextMinute();
      },
      MINUTE_MS - (Date.now() % MINUTE_MS),
    );
  };
  waitForNextMinute();
  // Timers stand still while the app is away.
  const stopListening = onAppStateChange((isActive) => isActive && tell());
  return () => {
    clearTimeout(timer);
    stopListening();
  };
}
