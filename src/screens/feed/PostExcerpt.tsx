import { Display } from '@/components/typography/Display';

/** The beginning of a post's text. Screen readers hear it from the card that it stands on. */
export function PostExcerpt({ text }: { text?: string | null }) {
  if (!text) return null;
  return (
    <Display aria-hidden numberOfLines={3} textAlign="left" accessibilityLabel="post-desc">
      {text}
    </Display>
  );
}
