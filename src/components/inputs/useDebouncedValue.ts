import { useEffect, useState } from 'react';

/** Follows a value once that has stayed the same for some milliseconds. */
export function useDebouncedValue<T>(value: T, delay: number): T {
  const [settledValue, setSettledValue] = useState(value);

  useEffect(() => {
    const timer = setTimeout(() => setSettledValue(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  return settledValue;
}
