export type FileDetails = {
  exists: boolean;
  /** In bytes. */
  size: number;
  /** The MD5 digest in hexadecimal. */
  md5: string;
  uri: string;
};

/** Files of the app, by local address. Their content is read with `fetch`. */
export type Files = {
  getFileDetails: (uri: string) => Promise<FileDetails>;
  /** Writes a file that the system may delete when it needs room; gives its address. */
  writeTemporaryFile: (
    name: string,
    content: Uint8Array<ArrayBuffer>,
    type: string,
  ) => Promise<string>;
  /** A missing file is no error. */
  deleteFile: (uri: string) => Promise<void>;
};
