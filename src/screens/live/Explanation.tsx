import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

/** Says below a setting what it means. */
export function Explanation({ children }: { children: string }) {
  const { labels } = useTheme();
  return (
    <Display type="tagline" color={labels.tertiary} textAlign="left">
      {children}
    </Display>
  );
}
