const PAUSE_MS = 2000;

/**
 * Loads a part of the app that is a file of its own in a browser. While the network fails it asks
 * again: a failure would take down everything that is open around the missing part.
 */
export async function loadPart<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load();
  } catch (error) {
    const isUnreachable = error instanceof Error && error.name === 'AsyncRequireError';
    if (!isUnreachable) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    return loadPart(load);
  }
}
