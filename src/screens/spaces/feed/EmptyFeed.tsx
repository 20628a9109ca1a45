import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { Spacer } from '@/components/stacks/Spacer';
import { t } from '@/i18n/translate';

import { EmptyList, type EmptyListState } from './EmptyList';

type EmptyFeedProps = EmptyListState & {
  spaceType: 'basic' | 'image';
  hasTopics: boolean;
  onCreatePost: () => void;
};

export function EmptyFeed({ spaceType, hasTopics, onCreatePost, ...state }: EmptyFeedProps) {
  return (
    <EmptyList {...state} spaceType={spaceType} share={1 / 2}>
      <EmptyMessage
        title={t('post.noPosts')}
        description={
          hasTopics ? t('post.noPostsDescriptionWithTopics') : t('post.noPostsDescription')
        }
      />
      <Spacer />
      <RoundedButton
        title={t('createPost.title')}
        size={RoundedButtonSizes.large}
        isFullWidth={false}
        onPress={onCreatePost}
      />
    </EmptyList>
  );
}
