/*
 * Flattens nested onboarding records into plain texts and an image address per page, sorted by the
 * order in the page's metadata.
 */
import { getInlineAttachmentData } from '@/data/session/getInlineAttachmentData';
import type { OnboardingPage, OnboardingSettings } from '@/data/session/onboardingRecords';

/**
 * A page without an order counts as 0 and comes before page 1; equal orders keep the order of the
 * object's keys, as the sort is stable.
 */
const orderOf = ({ content }: OnboardingPage) => content?.meta?.order ?? 0;

/** The pages in the order in which they are shown, without those that have no content. */
export function getOnboardingPages({ pages }: OnboardingSettings) {
  return Object.values(pages ?? {})
    .sort((a, b) => orderOf(a) - orderOf(b))
    .flatMap(({ content, inline_attachments: files }) => {
      // Just the first block of a page is read; a page without one is left out.
      const block = content?.props?.children?.value?.[0]?.props;
      if (!block) return [];
      return {
        headline: block.headline?.value ?? '',
        subtitle: block.subtitle?.value ?? '',
        buttonText: block.buttonText?.value ?? '',
        imageUrl: getInlineAttachmentData(block.image?.value?.signed_id, files)?.url,
      };
    });
}
