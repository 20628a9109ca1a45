export type FileDetails = {
  exists: boolean;
  /** In bytes. */
  size: number;
  /** The digest in hexadecimal. */
  md5: string;
  /** Browsers know it of picked files only. */
  name?: string;
  /** The MIME type, where the system knows it. */
  type?: string;
};

/** Files of the app, by local address. */
export type Files = {
  fileExists: (uri: string) => Promise<boolean>;
  /** Reads the whole file without holding up the interface. */
  getFileMd5: (uri: string) => Promise<FileDetails>;
  /** A missing file is no error. */
  deleteFile: (uri: string) => Promise<void>;
  /**
   * A phone hands over copies of the files that the member picks, which stay until somebody deletes
   * them. Whatever is no such copy stays, also the member's own file.
   */
  deletePickedCopy: (uri: string) => Promise<void>;
};
