/*
 * Shows a bookmarked lesson as its space, its name and its section, from top to bottom.
 */
import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { BookmarkedLesson } from '@/data/bookmarks/records';

import { PlaceLine } from './PlaceLine';

export function BookmarkLessonCard({ lesson }: { lesson: BookmarkedLesson }) {
  const { labels } = useTheme();
  const { name, section_name, space } = lesson;
  // Without the const assertion these values would widen to string and no longer fit the text
  // props they are spread into.
  const cut = { textAlign: 'left', ellipsizeMode: 'tail' } as const;
  // The place line is labelled with the lesson's name; a null name becomes undefined, as the label
  // prop takes no null.
  return (
    <>
      <PlaceLine name={space?.name} space={space} accessibilityLabel={name ?? undefined} />
      <View style={{ gap: 2 }}>
        <Display {...cut} type="subhead-semibold" color={labels.primary} numberOfLines={2}>
          {name}
        </Display>
        <Display {...cut} type="footnote" color={labels.tertiary} numberOfLines={1}>
          {section_name}
        </Display>
      </View>
    </>
  );
}
