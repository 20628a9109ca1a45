import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { Spacer } from '@/components/stacks/Spacer';
import { t } from '@/i18n/translate';

import { EmptyList } from './EmptyList';
import type { SpaceFeedState } from './useSpaceBase';

type EmptyFeedProps = { feed: SpaceFeedState; spaceType: 'basic' | 'image' };

export function EmptyFeed({ feed, spaceType }: EmptyFeedProps) {
  return (
    <EmptyList feed={feed} spaceType={spaceType} share={1 / 2}>
      <EmptyMessage
        title={t('post.noPosts')}
        description={
          feed.topics.length > 0
            ? t('post.noPostsDescriptionWithTopics')
            : t('post.noPostsDescription')
        }
      />
      <Spacer />
      <RoundedButton
        title={t('createPost.title')}
        size={RoundedButtonSizes.large}
        isFullWidth={false}
        onPress={feed.goToCreatePost}
      />
    </EmptyList>
  );
}
