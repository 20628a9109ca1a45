import { Display } from '@/components/typography/Display';

type PostExcerptProps = { text?: string | null; onPress?: () => void };

/** The beginning of a post's text. */
export function PostExcerpt({ text, onPress }: PostExcerptProps) {
  if (!text) return null;
  return (
    <Display numberOfLines={3} textAlign="left" accessibilityLabel="post-desc" onPress={onPress}>
      {text}
    </Display>
  );
}
