import { createContext, useContext } from 'react';

/** A context and the hook that reads it, which says what is missing outside of the provider. */
export function createFilterContext<Value>(message: string) {
  const Context = createContext<Value | null>(null);
  function useFilter(): Value {
    const value = useContext(Context);
    if (!value) throw new Error(message);
    return value;
  }
  return [Context, useFilter] as const;
}
