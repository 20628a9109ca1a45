import type { CustomTagRendererRecord } from '@native-html/render';

import { CTARenderer } from './CTARenderer';
import { DownloadableRenderer, MessageDownloadableRenderer } from './DownloadableRenderer';
import { EntityRenderer } from './EntityRenderer';
import { FileBlockRenderer } from './FileBlockRenderer';
import { ImageRenderer } from './ImageRenderer';
import { lazyRenderer } from './lazyRenderer';
import { MarkedTextRenderer } from './MarkedTextRenderer';
import { MentionRenderer } from './MentionRenderer';
import { OpenGraphRenderer } from './OpenGraphRenderer';
import { Poll } from './polls/Poll';
import { VideoPreviewRenderer } from './VideoPreviewRenderer';
import { VideoPreviewRendererWithBottomSheet } from './VideoPreviewRendererWithBottomSheet';

/** Those that need a player or a web view come through `lazyRenderer`. */
const sharedRenderers = {
  audio: lazyRenderer(async () => (await import('./AudioRenderer')).AudioRenderer),
  cta: CTARenderer,
  embed: lazyRenderer(async () => (await import('./embeds/EmbedRenderer')).EmbedRenderer),
  entity: EntityRenderer,
  'file-block': FileBlockRenderer,
  img: ImageRenderer,
  mark: MarkedTextRenderer,
  mention: MentionRenderer,
  opengraph: OpenGraphRenderer,
  poll: Poll,
  'video-preview': VideoPreviewRenderer,
};

export const PostRendererTable: CustomTagRendererRecord = {
  ...sharedRenderers,
  file: DownloadableRenderer,
  iframe: lazyRenderer(async () => (await import('./IframeRenderer')).IframeRenderer),
  video: lazyRenderer(async () => (await import('./VideoRenderer')).VideoRenderer),
};

/** Chat and agent messages, and legacy comments. They show no frames. */
export const MessageRendererTable: CustomTagRendererRecord = {
  ...sharedRenderers,
  file: MessageDownloadableRenderer,
  video: VideoPreviewRendererWithBottomSheet,
};
