import type { FileSaving } from './types';

/** The browser has a folder for downloads and asks for it by itself, if at all. */
export const chooseFolder: FileSaving['chooseFolder'] = async () => 'downloads';

export const downloadFile: FileSaving['downloadFile'] = async (url, headers) => {
  const answer = await fetch(url, { headers });
  if (!answer.ok) throw new Error(`The server answered ${answer.status}`);
  const file = await answer.blob();
  return { uri: URL.createObjectURL(file), contentType: file.type };
};

export const saveToFolder: FileSaving['saveToFolder'] = async (_folder, file, name) => {
  const link = document.createElement('a');
  link.href = file.uri;
  link.download = name;
  link.click();
  // The browser reads the file after the click has returned.
  setTimeout(() => URL.revokeObjectURL(file.uri), 60_000);
};
