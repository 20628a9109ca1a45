import type { FileSaving } from './types';

/** After this long without anything new the rest won't come either. */
const LONGEST_SILENCE_MS = 30_000;

/** The browser has a folder for downloads and asks for it by itself, if at all. */
export const chooseFolder: FileSaving['chooseFolder'] = async () => 'downloads';

export const downloadFile: FileSaving['downloadFile'] = async (url, headers) => {
  const line = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const waitForMore = () => {
    clearTimeout(timer);
    timer = setTimeout(() => line.abort(), LONGEST_SILENCE_MS);
  };
  const listener = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(chunk, file) {
      waitForMore();
      file.enqueue(chunk);
    },
  });
  try {
    waitForMore();
    const answer = await fetch(url, { headers, signal: line.signal });
    if (!answer.ok) throw new Error(`The server answered ${answer.status}`);
    const content = new Response(answer.body?.pipeThrough(listener), { headers: answer.headers });
    const file = await content.blob();
    return { uri: URL.createObjectURL(file), contentType: file.type };
  } finally {
    clearTimeout(timer);
  }
};

export const saveToFolder: FileSaving['saveToFolder'] = async (_folder, file, name) => {
  const link = document.createElement('a');
  link.href = file.uri;
  link.download = name;
  link.click();
  // The browser reads the file after the click has returned.
  setTimeout(() => URL.revokeObjectURL(file.uri), 60_000);
};
