import { useRoute } from '@react-navigation/native';

import type { EmbeddableScreenProps } from '@/routes/routes';
import { FeedSortMenu } from '@/screens/feed/FeedSortMenu';
import { PostItem } from '@/screens/feed/PostItem';
import { TopicsRow } from '@/screens/feed/TopicsRow';

import { EmptyFeed } from './EmptyFeed';
import { SpaceBase } from './SpaceBase';
import { useSpaceBase } from './useSpaceBase';

type Props = EmbeddableScreenProps<'BasicSpaceScreen'>;

/** The posts of a space, or its pictures. */
export function BasicSpaceScreen({ route, paramsFromProps }: Props) {
  const { name } = useRoute();
  const feed = useSpaceBase({
    id: paramsFromProps?.spaceId ?? route?.params.spaceId,
    showPastEvents: false,
  });
  const { space, topics, activeTopicId, activeFeedSortTab } = feed;
  const canSort = Boolean(space && !space.hide_sorting);

  return (
    <SpaceBase
      feed={feed}
      renderItem={({ item }) => <PostItem post={item} displayView={space?.display_view} />}
      extraHeaderContent={
        (topics.length > 0 || canSort) && (
          <TopicsRow
            topics={topics}
            activeTopicId={activeTopicId}
            setActiveTopicId={feed.setActiveTopicId}
            firstItemComponent={
              !space?.hide_sorting && (
                <FeedSortMenu
                  activeTab={activeFeedSortTab}
                  setActiveTab={feed.setActiveFeedSortTab}
                />
              )
            }
          />
        )
      }
      ListEmptyComponent={
        <EmptyFeed feed={feed} spaceType={name === 'BasicSpaceScreen' ? 'basic' : 'image'} />
      }
    />
  );
}
