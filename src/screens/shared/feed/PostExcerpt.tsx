import { Display } from '@/components/typography/Display';

/** The beginning of a post's text. */
export function PostExcerpt({ text }: { text?: string | null }) {
  if (!text) return null;
  return (
    <Display numberOfLines={3} textAlign="left" accessibilityLabel="post-desc">
      {text}
    </Display>
  );
}
