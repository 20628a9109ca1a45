/*
 * Maps tag names to the components that draw them, with one table for posts and one for messages.
 * Both start from a shared set and add their own file and video renderers, and the post table
 * alone has an iframe. Renderers behind lazyPart are loaded through a dynamic import, so their
 * modules stay out of the static imports here.
 */
import type { CustomTagRendererRecord } from '@native-html/render';

import { Poll } from '@/richText/view/polls/Poll';
import { lazyPart } from '@/utils/lazyPart';

import { CTARenderer } from './CTARenderer';
import { DownloadableRenderer, MessageDownloadableRenderer } from './DownloadableRenderer';
import { EntityRenderer } from './EntityRenderer';
import { FileBlockRenderer } from './FileBlockRenderer';
import { ImageRenderer } from './ImageRenderer';
import { MarkedTextRenderer } from './MarkedTextRenderer';
import { MentionRenderer } from './MentionRenderer';
import { OpenGraphRenderer } from './OpenGraphRenderer';
import { VideoPreviewRenderer } from './VideoPreviewRenderer';
import { VideoPreviewRendererWithBottomSheet } from './VideoPreviewRendererWithBottomSheet';

/** Those that need a player or a web view come through `lazyPart`. */
const sharedRenderers = {
  audio: lazyPart(() => import('./AudioRenderer'), 'AudioRenderer'),
  cta: CTARenderer,
  embed: lazyPart(() => import('@/richText/view/embeds/EmbedRenderer'), 'EmbedRenderer'),
  entity: EntityRenderer,
  'file-block': FileBlockRenderer,
  img: ImageRenderer,
  mark: MarkedTextRenderer,
  mention: MentionRenderer,
  opengraph: OpenGraphRenderer,
  poll: Poll,
  'video-preview': VideoPreviewRenderer,
};

/**
 * The shared set is spread first, so an entry written below it would win over a shared one of the
 * same name. Keys must equal the tag names in the HTML.
 */
export const PostRendererTable: CustomTagRendererRecord = {
  ...sharedRenderers,
  file: DownloadableRenderer,
  iframe: lazyPart(() => import('./IframeRenderer'), 'IframeRenderer'),
  video: lazyPart(() => import('./VideoRenderer'), 'VideoRenderer'),
};

/** Chat and agent messages, and legacy comments. They show no frames. */
export const MessageRendererTable: CustomTagRendererRecord = {
  ...sharedRenderers,
  file: MessageDownloadableRenderer,
  video: VideoPreviewRendererWithBottomSheet,
};
