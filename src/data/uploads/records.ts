import type { GifResult } from '@/data/gifs/records';

/** A file that a member attaches to what they are writing, from the moment it is picked. */
export type ComposerAttachment = {
  /** Tells entries apart, also when the same file is taken out and picked again. */
  id: string;
  type: 'image' | 'video' | 'file' | 'audio';
  /** Of the local file; a GIF has its address at the GIF service. */
  uri: string;
  /** Where a GIF comes from. */
  remoteUri?: string;
  /** Also while a failed upload waits for the member: such a file must not be left out unnoticed. */
  isUploading: boolean;
  isUploaded: boolean;
  /** By the phone's clock. */
  uploadedAt?: number;
  /** Its upload has failed. The member can try it again or take the file out. */
  hasFailed?: boolean;
  /** From 0 to 100. */
  progress?: number;
  /** The platform's two ids of the file, there once it is uploaded; which one counts depends on the request. */
  signedId?: string;
  attachableSgid?: string;

  /** A document's or a GIF's name. */
  name?: string;
  /** A document's size in bytes. */
  size?: number;
  /** An image's or video's name; the phone's library may keep it to itself. */
  fileName?: string | null;
  /** An image's or video's size in bytes, as picked. */
  fileSize?: number;
  mimeType?: string;
  /** The media library's own id. */
  assetId?: string | null;
  /** In pixels, as picked. */
  width?: number;
  height?: number;
  /** In milliseconds. */
  duration?: number | null;
  /** The place of an image post's image, from 0. */
  order?: number;
};

/** What the image editor of an image post hands over. */
export type CroppedPostImage = { uri: string; width: number; height: number };

export type DirectUploadRequest = {
  filename: string;
  /** In bytes. */
  byte_size: number;
  /** The MD5 digest in Base64. */
  checksum: string;
  content_type: string;
  /** Of voice notes alone; their length in milliseconds. */
  metadata?: { voice_message: true; duration: number };
};

export type DirectUploadResponse = {
  signed_id: string;
  attachable_sgid: string;
  /** Where the file's bytes go, and with which headers. */
  direct_upload: { url: string; headers: Record<string, string> };
};

/** The attachments of one composer or form, and what can be done with them. */
export type UploadAttachments = {
  /** In the order in which they were added. */
  attachments: ComposerAttachment[];
  /** The ids of the finished uploads, in the order of their attachments. */
  sgidsToUpload: string[];
  /** Also while something that was picked is still being fetched. */
  isUploading: boolean;

  /** Lets the member pick images and videos. */
  attachImage: () => Promise<void>;
  /** Lets the member pick a document. */
  attachFile: () => Promise<void>;
  /** Takes the length in milliseconds. */
  attachVoiceNote: (uri: string, duration: number) => void;
  uploadGif: (gif: GifResult) => void;

  /** Takes the attachment out, also while it uploads; its id goes with it. */
  removeAttachment: (id: string) => void;
  /** Starts a failed upload again. */
  retryUpload: (id: string) => void;
  /** Takes everything out. */
  reset: () => void;
};
