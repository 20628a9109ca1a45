export type DownloadedFile = {
  uri: string;
  /** As the server names it. */
  contentType: string;
};

/** Saving a remote file where the user finds it, in the three steps that can fail on their own. */
export type FileSaving = {
  /** The system's folder for downloads. Without one it asks for a folder; null when the user grants none. */
  chooseFolder: () => Promise<string | null>;
  /** Fetches the file into the app's own storage; fails when the server answers with an error. */
  downloadFile: (url: string, headers: Record<string, string>) => Promise<DownloadedFile>;
  /** Moves the downloaded file into the folder, under the given name. */
  saveToFolder: (folder: string, file: DownloadedFile, name: string) => Promise<void>;
};
