import type { CustomTagRendererRecord } from '@native-html/render';

import { CTARenderer } from './CTARenderer';
import { DownloadableRenderer, MessageDownloadableRenderer } from './DownloadableRenderer';
import { EntityRenderer } from './EntityRenderer';
import { FileBlockRenderer } from './FileBlockRenderer';
import { ImageRenderer } from './ImageRenderer';
import { lazyRenderer } from './lazyRenderer';
import { MarkedTextRenderer } from './MarkedTextRenderer';
import { MentionRenderer } from './MentionRenderer';
import { Poll } from './polls/Poll';

/**
 * Still to come, each from a file of its name: audio (AudioRenderer), opengraph
 * (OpenGraphRenderer), video-preview (VideoPreviewRenderer); and, different in the two tables, video
 * (VideoRenderer, VideoPreviewRendererWithBottomSheet). Those that need a player or a web view come
 * through `lazyRenderer`.
 */
const sharedRenderers = {
  cta: CTARenderer,
  embed: lazyRenderer(async () => (await import('./embeds/EmbedRenderer')).EmbedRenderer),
  entity: EntityRenderer,
  'file-block': FileBlockRenderer,
  img: ImageRenderer,
  mark: MarkedTextRenderer,
  mention: MentionRenderer,
  poll: Poll,
};

export const PostRendererTable: CustomTagRendererRecord = {
  ...sharedRenderers,
  file: DownloadableRenderer,
  iframe: lazyRenderer(async () => (await import('./IframeRenderer')).IframeRenderer),
};

/** Chat and agent messages, and legacy comments. They show no frames. */
export const MessageRendererTable: CustomTagRendererRecord = {
  ...sharedRenderers,
  file: MessageDownloadableRenderer,
};
