import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getStorageData, setStorageData } from './storage';

/** Takes the new value, or what makes it of the held one: an answer may arrive many drawings later. */
export type SetValue<T> = (value: T | ((held: T) => T)) => void;

/**
 * State that is kept on the device and restored at the next start. Values that read as false stay
 * in memory: the value stored before them comes back then. A change of key starts from the initial
 * value until the new key's stored one has been read; a setter belongs to the key that it came with.
 */
export function usePersistentState<T>(
  key: string,
  initialValue: T,
): [value: T, setValue: SetValue<T>, isRestored: boolean] {
  const latest = useRef<Record<string, T>>({});
  const [held, setHeld] = useState<Record<string, T>>({});

  const hold = (value: T) => {
    latest.current = { ...latest.current, [key]: value };
    setHeld(latest.current);
  };

  const restore = useEffectEvent((stored: T | null) => {
    // What was set while the store was still reading is newer.
    if (key in latest.current) return;
    hold(stored || initialValue);
    if (!stored) save(key, initialValue);
  });

  useEffect(() => {
    if (!key) return;
    let isCurrent = true;
    getStorageData<T>(key).then(
      (stored) => isCurrent && restore(stored),
      (error) => console.warn(`Error loading "${key}":`, error),
    );
    return () => {
      isCurrent = false;
    };
  }, [key]);

  const getValue = (values: Record<string, T>) => (key in values ? values[key]! : initialValue);

  const setValue: SetValue<T> = (change) => {
    const value = change instanceof Function ? change(getValue(latest.current)) : change;
    hold(value);
    save(key, value);
  };

  return [getValue(held), setValue, key in held];
}

/** Keeps a copy of each new value on the device, for the next start. */
export function useStoredCopy(key: string, value: unknown) {
  useEffect(() => save(key, value), [key, value]);
}

function save(key: string, value: unknown) {
  if (!key || !value) return;
  setStorageData(key, value).catch((error) => console.warn(`Error saving "${key}":`, error));
}
