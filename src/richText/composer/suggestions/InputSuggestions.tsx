import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { PeopleIcon } from '@/components/icons/PeopleIcon';
import { Skeleton } from '@/components/skeleton/Skeleton';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import type { MentionSuggestion } from '@/data/mentions/records';
import { t } from '@/i18n/translate';

import type { SuggestionListProps } from '../editorTypes';
import { SuggestionList } from './SuggestionList';

/** Whom an "@" may mean: members, in a chat also everyone. */
export const InputSuggestions = (props: SuggestionListProps<MentionSuggestion>) => (
  <SuggestionList
    {...props}
    emptyText={t('mentions.noUserFound')}
    placeholder={
      <>
        <Skeleton.Shape size={scale(24)} borderRadius={16} shouldAddMargin={false} />
        <Skeleton.Row width={100} height={12} shouldAddMargin={false} />
      </>
    }
  >
    {({ name, avatar_url, mention_scope }) =>
      mention_scope === 'group_chat' ? (
        <>
          <PeopleIcon />
          <Display type="subhead-semibold" textAlign="left" style={{ flex: 1 }}>
            {name}
          </Display>
          <Display type="footnote" textAlign="right">
            {t('mentions.notifyEveryone')}
          </Display>
        </>
      ) : (
        <>
          <PhotoProfile size="xs" name={name} source={{ uri: avatar_url ?? undefined }} />
          <Display type="subhead-semibold" textAlign="left" numberOfLines={1}>
            {name}
          </Display>
        </>
      )
    }
  </SuggestionList>
);
