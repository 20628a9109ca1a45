import type { HomeTabPageMeta } from '@/data/session/brandedRecords';

/** A page that a community's administrators put together. `getBlocks` reads what stands in it. */
export type CustomPage = {
  meta?: HomeTabPageMeta;
  /** The blocks stand under `children.value`. */
  props?: unknown;
  /** The uploaded images that the blocks refer to. */
  inlineAttachments?: unknown;
};

/** Points, as a number or as text such as "12px". */
export type Length = number | string;

/** Of the four corners that the server names, the app heeds one. */
type BorderRadius = { border_left_top_radius?: unknown };

export type LinkTarget = {
  url?: string;
  /** The id of another custom page, or a web address. */
  orphanPageId?: Length;
};

type Margins = { marginLeftAndRight?: Length; marginTopAndBottom?: Length };

export type EmbedProps = { embed?: { url?: unknown; html?: unknown } };

export type CustomHtmlProps = { content?: { head?: unknown; body?: unknown } };

export type FeatureCardProps = LinkTarget & {
  image?: string;
  alt?: string;
  title?: string;
  description?: string;
  color?: string;
};

export type ImageBlockProps = Margins & {
  image?: string;
  alt?: string;
  borderRadius?: BorderRadius;
  backgroundColor?: string;
};

export type SectionBlockProps = Margins & {
  image?: string;
  title?: string;
  description?: string;
  alignment?: string;
  titleColor?: string;
  descriptionColor?: string;
  borderRadius?: BorderRadius;
  spaceBetween?: Length;
  backgroundColor?: string;
  contentBackgroundOpacityAndColor?: string;
  paddingLeftAndRight?: Length;
  paddingTopAndBottom?: Length;
};

export type CtaProps = LinkTarget &
  Margins & {
    label?: string;
    textColor?: string;
    backgroundColor?: string;
    buttonBackgroundColor?: string;
  };

/** A block that the app can draw: the name of its component, and that component's properties. */
export type BlockDescriptor =
  | { type: 'Embed'; props: EmbedProps }
  | { type: 'CustomHtml'; props: CustomHtmlProps }
  | { type: 'FeatureCard'; props: FeatureCardProps }
  | { type: 'ImageBlock'; props: ImageBlockProps }
  | { type: 'SectionBlock'; props: SectionBlockProps }
  | { type: 'PrimaryCta' | 'SecondaryCta'; props: CtaProps };
