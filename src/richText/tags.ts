/**
 * The tags of the display HTML that have renderers of their own, each with the attributes that its
 * renderer may be given. The parser hands names over in lower case. Some tags and attributes come
 * only from the server's own HTML or from screens that draw a record with the tag's renderer.
 */
export interface TagAttributes {
  audio: 'src' | 'name' | 'voice_message';
  cta: 'url' | 'backgroundcolor' | 'isfullwidth' | 'alignment' | 'label';
  embed:
    | 'src'
    | 'type'
    | 'width'
    | 'height'
    | 'embed_provider'
    | 'provider_url'
    | 'is_in_feed'
    | 'is_typeform'
    | 'nested_scroll_disabled'
    | 'thumbnail'
    | 'title'
    | 'description'
    | 'url'
    | 'image';
  entity: 'name' | 'url' | 'isinmessaging';
  file: 'src' | 'name';
  'file-block': 'url' | 'filename' | 'content_type' | 'byte_size';
  iframe: 'src' | 'width' | 'height';
  img: 'src' | 'type' | 'width' | 'height' | 'disabled';
  mention: 'name' | 'url' | 'type' | 'isinmessaging';
  opengraph: 'url' | 'title' | 'description';
  poll: 'sgid';
  video:
    | 'src'
    | 'width'
    | 'height'
    | 'signed_id'
    | 'thumbnail'
    | 'webvttfile'
    | 'ishls'
    | 'downloadenabled'
    | 'disabled';
  'video-preview': 'src' | 'width' | 'height';
}

export type TagName = keyof TagAttributes;
