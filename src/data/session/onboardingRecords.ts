/*
 * Describes the onboarding settings as the server sends them: pages by id, with their texts and
 * image deep inside nested `props`. Nearly every level is optional, so readers must allow for
 * gaps.
 */
import type { Attachment } from '@/data/richText/records';

type Text = { value?: string };

export type OnboardingPage = {
  content?: {
    meta?: { order?: number };
    props?: {
      children?: {
        value?: {
          props?: {
            headline?: Text;
            subtitle?: Text;
            buttonText?: Text;
            image?: { value?: { signed_id?: string } };
          };
        }[];
      };
    };
  };
  inline_attachments?: Attachment[];
};

export type OnboardingSettings = {
  id: number | string;
  enabled: boolean;
  pages?: Record<string, OnboardingPage>;
};
