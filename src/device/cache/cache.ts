import { Paths } from 'expo-file-system';
import { deleteAsync } from 'expo-file-system/legacy';

/**
 * Deletes what the app and its libraries keep for later, pictures and answers among it. The system
 * offers its user the same at any time, so the libraries are ready for it.
 */
export const emptyCache = (): Promise<unknown> =>
  Promise.all(Paths.cache.list().map(({ uri }) => deleteAsync(uri, { idempotent: true })));
