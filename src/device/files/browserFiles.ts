/**
 * What a browser's user has picked, by address. Reading a file through its address copies it whole
 * first, and loses its name.
 */
const pickedFiles = new Map<string, File>();

/** Phones give no such object. */
export function rememberFile(uri: string, file: File | undefined) {
  if (file) pickedFiles.set(uri, file);
}

/** Some files lie with a server, which may never answer. */
const TIME_LIMIT_MS = 30_000;

export const readFile = async (uri: string): Promise<Blob> =>
  pickedFiles.get(uri) ?? (await fetch(uri, { signal: AbortSignal.timeout(TIME_LIMIT_MS) })).blob();

export function forgetFile(uri: string) {
  pickedFiles.delete(uri);
  URL.revokeObjectURL(uri);
}
