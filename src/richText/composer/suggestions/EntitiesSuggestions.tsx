import { View } from 'react-native';

import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { HashtagIcon } from '@/components/icons/HashtagIcon';
import { LessonIcon } from '@/components/icons/LessonIcon';
import { TextFileIcon } from '@/components/icons/TextFileIcon';
import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { EntitySuggestion } from '@/data/mentions/records';
import { t } from '@/i18n/translate';

import type { SuggestionListProps } from '../editorTypes';
import { SuggestionList } from './SuggestionList';

const ICONS = new Map([
  ['post', TextFileIcon],
  ['lesson', LessonIcon],
  ['event', CalendarIcon],
]);

/** What a "#" may mean: posts, lessons, events and other items. */
export function EntitiesSuggestions(props: SuggestionListProps<EntitySuggestion>) {
  const { labels } = useTheme();
  return (
    <SuggestionList
      {...props}
      emptyText={t('mentions.nothingFound')}
      placeholder={
        <>
          <Skeleton.Shape size={scale(24)} borderRadius={4} shouldAddMargin={false} />
          <Skeleton.Row width={100} height={12} shouldAddMargin={false} />
          <View style={{ flex: 1, alignItems: 'flex-end' }}>
            <Skeleton.Row width={40} height={12} shouldAddMargin={false} />
          </View>
        </>
      }
    >
      {({ name, type }) => {
        const Icon = ICONS.get(type) ?? HashtagIcon;
        return (
          <>
            <Icon size={14} stroke={labels.secondary} />
            <Display type="subhead-semibold" textAlign="left" numberOfLines={1} style={{ flex: 1 }}>
              {name}
            </Display>
            <Display type="subhead" color={labels.tertiary}>
              {type.charAt(0).toUpperCase() + type.slice(1)}
            </Display>
          </>
        );
      }}
    </SuggestionList>
  );
}
