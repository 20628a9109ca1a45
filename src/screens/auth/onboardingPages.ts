import { getInlineAttachmentData } from '@/data/session/getInlineAttachmentData';
import type { OnboardingPage, OnboardingSettings } from '@/data/session/onboardingRecords';

const orderOf = ({ content }: OnboardingPage) => content?.meta?.order ?? 0;

/** The pages as they are shown; one whose block has no content can't be drawn. */
export function getOnboardingPages({ pages = {} }: OnboardingSettings) {
  return Object.values(pages)
    .toSorted((a, b) => orderOf(a) - orderOf(b))
    .map(({ content, inline_attachments: files }) => {
      const block = content?.props?.children?.value?.[0]?.props;
      return {
        hasContent: block !== undefined,
        headline: block?.headline?.value ?? '',
        subtitle: block?.subtitle?.value ?? '',
        buttonText: block?.buttonText?.value ?? '',
        imageUrl: getInlineAttachmentData(block?.image?.value?.signed_id, files)?.url,
      };
    });
}
