import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getStorageData, setStorageData } from './storage';

/**
 * State that is kept on the device and restored at the next start. Values that read as false stay
 * in memory: the value stored before them comes back then. A change of key starts from the initial
 * value until the new key's stored one has been read.
 */
export function usePersistentState<T>(key: string, initialValue: T): [T, (value: T) => void] {
  const [held, setHeld] = useState({ key, value: initialValue });
  const wasSetSinceLoad = useRef(false);

  const restore = useEffectEvent((stored: T | null) => {
    // What was set while the store was still reading is newer.
    if (wasSetSinceLoad.current) return;
    if (stored) setHeld({ key, value: stored });
    else save(key, initialValue);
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
      wasSetSinceLoad.current = false;
    };
  }, [key]);

  const setValue = (value: T) => {
    wasSetSinceLoad.current = true;
    setHeld({ key, value });
    save(key, value);
  };

  return [held.key === key ? held.value : initialValue, setValue];
}

/** Keeps a copy of each new value on the device, for the next start. */
export function useStoredCopy(key: string, value: unknown) {
  useEffect(() => save(key, value), [key, value]);
}

function save(key: string, value: unknown) {
  if (!key || !value) return;
  setStorageData(key, value).catch((error) => console.warn(`Error saving "${key}":`, error));
}
