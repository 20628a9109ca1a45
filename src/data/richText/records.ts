/** The rich-text document and what it points to, as the server sends them. */

export interface TipTapDoc {
  type: 'doc';
  content: TipTapNode[];
}

export interface TipTapNode {
  type: string;
  attrs?: TipTapAttrs | null;
  content?: TipTapNode[] | null;
  text?: string | null;
  marks?: TipTapMark[] | null;
  /** Stands for the node when what it points to is gone; "@" and the name for a mention. */
  kovalo_ios_fallback_text?: string | null;
}

/** Which of these a node has depends on its type. */
export interface TipTapAttrs {
  /** mention, entity, embed, poll */
  sgid?: string | null;
  /** image, file: points into `inline_attachments` */
  signed_id?: string | null;
  /** heading */
  level?: number | null;
  /** orderedList: its first number */
  start?: number | null;
  /** cta; also an image that is handed to the editor */
  url?: string | null;
  /** cta */
  color?: string | null;
  full_width?: boolean | null;
  alignment?: string | null;
  label?: string | null;
}

export interface TipTapMark {
  /** "bold", "italic", "underline", "strike", "link"; any other type shows as plain text. */
  type: string;
  attrs?: LinkAttrs | null;
}

interface LinkAttrs {
  href?: string | null;
  target?: string | null;
  rel?: string | null;
  class?: string | null;
}

export interface RichTextBody {
  body?: TipTapDoc | null;
  /** Files of the item as a whole, shown below its text. */
  attachments?: Attachment[] | null;
  /** What image, file and poll nodes of the document point to. */
  inline_attachments?: InlineAttachment[] | null;
  sgids_to_object_map?: SgidObjectMap | null;
  /** The whole body as plain text. */
  kovalo_ios_fallback_text?: string | null;
  /** The server sends it; nothing reads it. */
  community_members?: unknown[] | null;
}

/** An uploaded file. */
export interface Attachment {
  type?: 'file' | 'image';
  signed_id: string;
  /** Some records name themselves by this instead. */
  sgid?: string | null;
  url: string;
  filename: string;
  content_type?: string | null;
  byte_size: number;
  metadata?: AttachmentMetadata | null;
  video_variants?: { hls?: string | null } | null;
  image_variants?: Partial<Record<ImageVariant, string | null>> | null;
  /** A still picture of a video. */
  thumbnail_url?: string | null;
  /** The captions of a video. */
  webvtt_file_url?: string | null;
}

type ImageVariant = 'original' | 'thumbnail' | 'small' | 'medium' | 'large';

interface AttachmentMetadata {
  identified?: boolean;
  analyzed?: boolean;
  width?: number | null;
  height?: number | null;
  voice_message?: boolean | null;
  audio?: boolean | null;
  duration?: number | null;
}

interface PollReference {
  type: 'poll';
  sgid: string;
}

export type InlineAttachment = Attachment | PollReference;

export type SgidObjectMap = Record<string, SgidObject | undefined>;

/** A member has `name` and `public_profile_url`, an item `name` and `url`; the rest is an embed. */
export interface SgidObject extends EmbedRecord {
  name?: string | null;
  public_profile_url?: string | null;
}

export interface EmbedRecord {
  /** The platform's own page that shows the embed. */
  kovalo_embed_url?: string | null;
  /** "link", "video" or a kind of the embed service. */
  embed_type?: string | null;
  embed_provider?: string | null;
  provider_url?: string | null;
  provider_name?: string | null;
  url?: string | null;
  title?: string | null;
  description?: string | null;
  thumbnail_url?: string | null;
  thumbnail_width?: number | null;
  thumbnail_height?: number | null;
  width?: number | null;
  height?: number | null;
  metadata?: { width?: number | null; height?: number | null } | null;
}

/** The body of older posts, comments and banners: HTML with a placeholder for each attachment. */
export interface TrixBody {
  html?: string | null;
  /** Nothing stands for an attachment that is gone: the others keep their places. */
  attachments_array?: (TrixAttachment | null)[] | null;
}

export type TrixAttachment =
  | (Attachment & { type: 'file' })
  | { type: 'mention'; name: string; public_profile_url?: string | null }
  | ({ type: 'embed' } & EmbedRecord)
  | { type: 'html_element'; element_type: string }
  | PollReference;
