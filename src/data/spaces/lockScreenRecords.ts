import type { CourseSection } from '@/data/courses/records';
import type { RichTextBody, TrixBody } from '@/data/richText/records';

export type TopicData = { id?: number; name: string; admin_only: boolean };

export type SpaceWelcomeBanner = {
  title?: string | null;
  description?: RichTextBody | null;
  /** Stands in for a description without a plain-text form. */
  description_plain_text?: string | null;
  /** Drawn when `description` has no body. */
  description_trix?: TrixBody | null;
  allow_close?: boolean | null;
  is_video?: boolean | null;
  cover_media?: {
    url: string;
    content_type?: string;
    image_variants?: { thumbnail?: string; medium?: string };
    metadata?: { width?: number; height?: number };
  } | null;
};

/** Two blocks of different types may share a `record_id`. */
export type LockScreenBlock = { record_id: number | string } & (
  | { type: 'call_to_action' | 'banner'; data: LockScreenBanner }
  | { type: 'description'; data: RichTextBody }
  | { type: 'paywalls'; data: { paywalls: Paywall[] } }
  | { type: 'lessons'; data?: { sections?: CourseSection[] } }
);

export type LockScreenBanner = {
  heading: string;
  description: string;
  background_image?: string | null;
  overlay_color?: string | null;
  heading_color?: string | null;
  text_color?: string | null;
  button_background_color?: string | null;
  button_label?: string | null;
  button_link?: string | null;
};

export type Paywall = {
  id: number;
  display_name: string;
  subtitle?: string | null;
  description?: string | null;
  paywall_highlighted?: boolean;
  currency: PaywallCurrency;
  /** The paywall's segment of the web checkout address. */
  checkout_path: string;
  /** The store offering that sells the paywall in the app. */
  mobile_processor_id?: string | null;
  web_paywall_price: PaywallPrice;
  mobile_paywall_price?: PaywallPrice | null;
};

export type PaywallCurrency = {
  code: string;
  symbol: string;
  smallest_unit?: 'decimal' | 'zero_decimal' | 'three_decimals';
  direction?: 'ltr' | 'rtl';
};

/** Amounts are whole numbers of the currency's smallest unit. */
export type PaywallPrice = {
  id?: number;
  amount?: number;
  /** "onetime", "installments"; anything else is a subscription. */
  price_type: string;
  interval?: string | null;
  trial_days?: number | null;
  scenario?: PaywallPriceScenario;
  upfront_payment_amount?: number | null;
  installments_count?: number | null;
  installment_amount?: number | null;
  /** The store package within the paywall's offering. */
  processor_id?: string | null;
};

export type PaywallPriceScenario =
  | 'trial_then_upfront_then_value'
  | 'upfront_then_trial_then_value'
  | 'trial_then_value'
  | 'upfront_then_value'
  | 'value';
