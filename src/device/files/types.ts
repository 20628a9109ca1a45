export type FileDetails = {
  exists: boolean;
  /** In bytes. */
  size: number;
  /** The digest in hexadecimal; empty for a file above the limit. */
  md5: string;
  /** Browsers know it of picked files only. */
  name?: string;
  /** The MIME type, where the system knows it. */
  type?: string;
};

/** Files of the app, by local address. */
export type Files = {
  fileExists: (uri: string) => Promise<boolean>;
  /** Reads the whole file without holding up the interface, if it has no more bytes than `limit`. */
  getFileMd5: (uri: string, limit: number) => Promise<FileDetails>;
  /**
   * Gives the address of a copy that stays readable, or the same one if it does so by itself. A cloud may
   * take its time, or never hand the file over.
   */
  copyPicked: (uri: string, signal: AbortSignal) => Promise<string>;
  /** A missing file is no error. */
  deleteFile: (uri: string) => Promise<void>;
  /**
   * A phone hands over copies of the files that the member picks, which stay until somebody deletes
   * them. Whatever is no such copy stays, also the member's own file.
   */
  deletePickedCopy: (uri: string) => Promise<void>;
};
