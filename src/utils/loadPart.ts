import { useEffect, useState } from 'react';

const PAUSE_MS = 2000;

const loaded = new WeakMap<() => Promise<unknown>, unknown>();

/**
 * Loads a part of the app that is a file of its own in a browser, with a retry while the network
 * fails: an error would take down everything that is open around the missing part.
 */
export async function loadPart<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    const module = await load();
    loaded.set(load, module);
    return module;
  } catch (error) {
    const isUnreachable = error instanceof Error && error.name === 'AsyncRequireError';
    if (!isUnreachable) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    return loadPart(load);
  }
}

/**
 * A part that is loaded when it is first drawn; undefined until then. `load` has to be the same
 * function at each drawing. React's own `lazy` would hold a part back for 300 ms after it has come.
 */
export function usePart<Module>(load: () => Promise<Module>): Module | undefined {
  const [part, setPart] = useState(() => loaded.get(load) as Module | undefined);

  useEffect(() => {
    // Thrown during a render, so that the error boundary catches it.
    const fail = (error: unknown) =>
      setPart(() => {
        throw error;
      });
    if (!part) loadPart(load).then(setPart, fail);
  }, [load, part]);

  return part;
}
