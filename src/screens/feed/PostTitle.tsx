/*
 * Shows a post's title in at most three lines, or nothing if it is missing or empty. It is hidden
 * from screen readers although it has a label, since the card speaks for it.
 */
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';

type PostTitleProps = { title?: string | null; accessibilityLabel?: string };

/** Screen readers hear it from the card that it stands on. */
export function PostTitle({ title, accessibilityLabel = 'Post Title' }: PostTitleProps) {
  const { labels } = useTheme();
  if (!title) return null;
  return (
    <Title
      aria-hidden
      type="tertiary"
      color={labels.primary}
      textAlign="left"
      numberOfLines={3}
      selectable={false}
      accessibilityLabel={accessibilityLabel}
    >
      {title}
    </Title>
  );
}
