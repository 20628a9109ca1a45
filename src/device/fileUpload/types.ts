export type FileUpload = {
  /** The local file. */
  uri: string;
  url: string;
  /** The request carries these and none of the app's own. */
  headers: Record<string, string>;
  signal: AbortSignal;
  /** Takes the part that has been sent, from 0 to 1. */
  onProgress: (part: number) => void;
};

/** Sends a file's bytes with PUT. Fails when the server refuses them, and when it is called off. */
export type UploadFile = (upload: FileUpload) => Promise<void>;
