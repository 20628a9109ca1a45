import type { Attachment } from '@/data/richText/records';

import type { HomeTabKind } from './records';

type BrandedImage = { signed_id: string };

/** The settings that the server keeps for a branded build. */
export type BrandedMobileApp = {
  config?: {
    can_register?: boolean;
    terms_of_service_url?: string | null;
    custom_signup_url?: string | null;
    meta_tracking_enabled?: boolean;
    community_logo_light?: BrandedImage | null;
    community_logo_dark?: BrandedImage | null;
    community_icon_light?: BrandedImage | null;
    community_icon_dark?: BrandedImage | null;
  };
  /** The uploaded images that `config` refers to. */
  attachments?: { sgid?: string; signed_id?: string; url: string }[];
  theme?: {
    brand_color_light_mode?: string;
    brand_color_dark_mode?: string;
    button_text_color_light?: string;
    button_text_color_dark?: string;
  };
};

export type HomeTabPageMeta = {
  isDefaultPage?: boolean;
  kind?: HomeTabKind;
  name?: string;
  custom_name?: string;
  type?: string;
  order?: number | null;
  isInNav?: boolean;
};

export type HomeTabPage = {
  /** The page's blocks stand beside `meta`. */
  content: { meta?: HomeTabPageMeta; [block: string]: unknown };
  inline_attachments?: Attachment[];
};

/** The home tabs of a branded build, by page id. */
export type HomeTabsSettings = {
  enabled: boolean;
  /** Only administrators see the tabs: a preview. */
  admin_preview_enabled: boolean;
  pages?: Record<string, HomeTabPage>;
};
