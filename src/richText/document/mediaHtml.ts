/*
 * Turns the records of images, files and embeds, and the attributes of a call to action, into
 * single tags of the display HTML. A record that was not found gives an empty string, so callers
 * can pass on the result of a lookup as it is. The content type of a file decides between a video,
 * an audio and a general file block.
 */
import type { Attachment, EmbedRecord } from '@/data/richText/records';
import { asText } from '@/utils/asText';

import type { DocumentNode } from './documentNodes';
import { getThumbnail } from './getThumbnail';
import { writeTag } from './html';

/** Room for the bar below the picture of the video page. */
const VIDEO_BAR_HEIGHT = 20;

export const renderHtmlForImage = (
  image: Attachment | undefined,
  { withType }: { withType: boolean },
): string => {
  if (!image) return '';
  // A missing or zero size becomes 1, so the tag has a usable width and height. Spreading false
  // adds nothing, which leaves the type out when withType is false.
  return writeTag('img', {
    width: image.metadata?.width || 1,
    height: image.metadata?.height || 1,
    src: image.url,
    ...(withType && { type: image.content_type }),
  });
};

export const renderHtmlForFile = (file: Attachment | undefined): string => {
  if (!file) return '';
  const contentType = asText(file.content_type);
  if (contentType.startsWith('video')) {
    const stream = file.video_variants?.hls;
    // A stream wins over the plain address, and ishls tells the renderer which of the two src
    // holds. A picture 360 high gives a tag 380 high, bar included.
    const attributes = {
      src: stream || file.url,
      width: file.metadata?.width,
      height: Number(file.metadata?.height) + VIDEO_BAR_HEIGHT,
      signed_id: file.signed_id,
      thumbnail: getThumbnail(file),
      webvttfile: file.webvtt_file_url || '',
      ishls: Boolean(stream),
    };
    return writeTag('video', attributes, '');
  }
  if (contentType.startsWith('audio')) {
    return `<div>${writeTag('audio', { src: file.url, name: file.filename })}</div>`;
  }
  const { url, filename, content_type, byte_size } = file;
  return writeTag('file-block', { url, filename, content_type, byte_size }, '');
};

export const renderHtmlForEmbed = (embed: EmbedRecord | undefined): string => {
  if (!embed) return '';
  const isTypeform = embed.provider_name === 'Typeform';
  // Only links and Typeform embeds carry the texts and the picture of a preview; other embeds get
  // the player data alone.
  const attributes = {
    src: embed.kovalo_embed_url,
    type: embed.embed_type,
    height: embed.height,
    embed_provider: embed.embed_provider,
    width: embed.width,
    provider_url: embed.provider_url,
    is_typeform: isTypeform,
    ...((embed.embed_type === 'link' || isTypeform) && {
      title: embed.title,
      description: embed.description,
      url: embed.url,
      image: embed.thumbnail_url,
    }),
  };
  return writeTag('embed', attributes, '');
};

export const renderHtmlForCTA = ({ attrs }: DocumentNode): string => {
  const attributes = {
    url: attrs.url,
    backgroundColor: attrs.color,
    isfullwidth: Boolean(attrs.full_width),
    alignment: attrs.alignment,
    label: attrs.label,
  };
  return writeTag('cta', attributes, ' ');
};
