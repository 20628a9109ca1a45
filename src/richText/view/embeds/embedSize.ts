import { namesVideoSite } from '@/richText/document/videoSites';
import { getFrameRatio } from '@/richText/view/aspectRatio';
import { readAttribute, type TagProps } from '@/richText/view/tagProps';

import { limitHeight } from './maxHeight';

type Attributes = TagProps<'embed'>['tnode']['attributes'];

const VIDEO_HEIGHT = 200;
const PAGE_HEIGHT = 300;

export const isVideoLike = ({ src = '', provider_url = '', type }: Attributes): boolean =>
  type === 'video' || type === 'video.other' || namesVideoSite(src) || namesVideoSite(provider_url);

/** The height until the page has reported its own. */
export const getStartHeight = (attributes: Attributes) =>
  isVideoLike(attributes) ? VIDEO_HEIGHT : limitHeight(Number(attributes.height) || PAGE_HEIGHT);

/** A server that knows only the width of a video leaves its height to the page. */
export const isHeightKnown = ({ height }: Attributes) => readAttribute(height) !== '';

export function getEmbedRatio(attributes: Attributes, pageHeight: number): number {
  const height = isHeightKnown(attributes) ? attributes.height : pageHeight;
  return getFrameRatio(attributes.width, height);
}

/** A feed keeps the height that the server gave, so that its rows don't grow while it scrolls. */
export function heightToBeApplied(attributes: Attributes, height: number): number {
  const { is_in_feed, embed_provider } = attributes;
  const isFixed = is_in_feed === 'true' && embed_provider === 'iframely';
  return limitHeight((isFixed && Number(attributes.height)) || height);
}
