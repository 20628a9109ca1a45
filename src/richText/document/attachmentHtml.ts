import type { Attachment, EmbedRecord, TrixAttachment } from '@/data/richText/records';
import { asText } from '@/utils/asText';

import { linkTextsOfHtml } from './autolink';
import { getThumbnail } from './getThumbnail';
import { escapeText, writeTag } from './html';
import { replaceHtmlWithKovaloLinks } from './htmlLinks';
import { renderHtmlForFile } from './mediaHtml';
import { getYoutubeEmbedUrl, isPlayerSite, YOUTUBE_DOMAIN } from './videoSites';

/**
 * Records as tags of the display HTML. The full form stands in whole bodies; the preview form, for
 * feed cards, shows a video as its still picture.
 */

const writeVideoPreview = (width: unknown, height: unknown, src: unknown) =>
  writeTag('video-preview', { width, height, src });

export const convertFileAttachmentToComponent = (
  file: Attachment,
  isFullForm = true,
): string | undefined => {
  const { url, filename, metadata } = file;
  const contentType = asText(file.content_type);
  const size = { width: metadata?.width, height: metadata?.height };
  if (contentType.includes('audio/') || metadata?.voice_message) {
    const audio = writeTag('audio', {
      src: url,
      name: filename,
      ...(metadata?.voice_message && { voice_message: true }),
    });
    return `<div>${audio}</div>`;
  }
  if (contentType.includes('image/')) {
    return writeTag('img', { ...size, src: url, type: contentType });
  }
  if (contentType.includes('video/')) {
    const thumbnail = getThumbnail(file);
    if (!isFullForm) return writeVideoPreview(size.width, size.height, thumbnail);
    const attributes = {
      src: file.video_variants?.hls || url,
      ...size,
      thumbnail,
      webvttfile: file.webvtt_file_url || '',
    };
    return writeTag('video', attributes, '');
  }
  if (contentType === 'text/calendar') {
    return `<div>${writeTag('file', { src: url, name: filename })}</div>`;
  }
  return contentType.includes('application/') ? renderHtmlForFile(file) : undefined;
};

/** The first pair of sizes of which at least one is set. */
export const getMediaSizes = (embed: EmbedRecord | undefined) => {
  if (!embed) return { width: '', height: '' };
  const pairs = [
    [embed.width, embed.height],
    [embed.metadata?.width, embed.metadata?.height],
  ];
  const [width, height] = pairs.find(([w, h]) => w || h) ?? [
    embed.thumbnail_width,
    embed.thumbnail_height,
  ];
  return { width, height };
};

export const getEmbedAttachment = (embed: EmbedRecord, isFullForm = true): string | undefined => {
  const { url, embed_type: type, embed_provider, kovalo_embed_url: page } = embed;
  if (typeof url !== 'string') {
    console.warn('Embed without an address');
    return undefined;
  }
  const { width, height } = getMediaSizes(embed);

  const isPlayer = isPlayerSite(url) || type === 'video';
  if (isPlayer || url.includes(YOUTUBE_DOMAIN)) {
    if (!isFullForm) return writeVideoPreview(width, height, embed.thumbnail_url);
    const attributes = {
      embed_provider,
      is_in_feed: false,
      src: isPlayer ? page : getYoutubeEmbedUrl(url),
      type: 'video',
      height: embed.metadata ? embed.metadata.height : height,
      width: embed.metadata ? embed.metadata.width : width,
    };
    return writeTag('embed', attributes, '');
  }

  const { title, description } = embed;
  if (!page) return writeTag('opengraph', { title, description, url }, '');
  const attributes = {
    src: page,
    type,
    height,
    width,
    is_in_feed: !isFullForm,
    embed_provider,
    provider_url: embed.provider_url,
    thumbnail: embed.thumbnail_url,
    ...(type === 'link' && { title, description, url, image: embed.thumbnail_url }),
  };
  return writeTag('embed', attributes, '');
};

/** The one other name would be looked up among the properties that every object has. */
const TAG_NAME = /^(?!constructor$)[a-z][a-z0-9-]*$/i;

/** A piece of server HTML or an attachment; nothing where a placeholder has no attachment. */
export const convertAttachmentObjectToComponent = (
  entry: string | TrixAttachment | undefined,
  isFullForm = true,
): string | undefined => {
  if (typeof entry === 'string') {
    return replaceHtmlWithKovaloLinks(linkTextsOfHtml(entry));
  }
  switch (entry?.type) {
    case 'file':
      return convertFileAttachmentToComponent(entry, isFullForm);
    case 'mention': {
      const { name, public_profile_url: url } = entry;
      const attributes = { name, url, isInMessaging: false };
      return `<span>${writeTag('mention', attributes, escapeText(name ?? ''))}</span>`;
    }
    case 'embed':
      return getEmbedAttachment(entry, isFullForm);
    case 'html_element': {
      const tag = entry.element_type ?? '';
      return TAG_NAME.test(tag) ? `<${tag}></${tag}>` : undefined;
    }
    case 'poll':
      return writeTag('poll', { sgid: entry.sgid });
    default:
      return undefined;
  }
};

export const mapAttachmentToHtml = (entry: TrixAttachment) =>
  convertAttachmentObjectToComponent(entry, false);
