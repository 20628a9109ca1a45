/*
 * Draws a space's posts in a list with a small and a large header. The rows, the refresh state and
 * the query come from the `feed` object that `useSpaceBase` returns, and a pull goes back to its
 * `onRefresh`. What else the caller passes, such as `renderItem`, goes straight on to the list.
 */
import type { ReactElement, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ListWithHeaders } from '@/components/lists/ListWithHeaders';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { useTheme } from '@/components/theme/useTheme';
import type { Post } from '@/data/posts/records';
import { BackButton } from '@/screens/shared/header/BackButton';
import { Header } from '@/screens/shared/header/Header';

import { SpaceHeaderAction } from './SpaceHeaderAction';
import type { SpaceFeedState } from './useSpaceBase';

export type SpaceFeedProps = {
  feed: SpaceFeedState;
  renderItem: (row: { item: Post }) => ReactElement;
  ListEmptyComponent: ReactElement;
  /** Between the title and the rows. */
  extraHeaderContent?: ReactNode;
  testID?: string;
};

/** Posts are tall: more of them would only hold up those in sight. */
const FIRST_ROWS = { initialDrawBatchSize: 5 };

/** The posts of a space under its title. */
export function SpaceFeed({
  feed,
  extraHeaderContent,
  testID = 'post-feed-list',
  ...list
}: SpaceFeedProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // Undefined until a record has loaded, hence the fallbacks in the headers.
  const { space } = feed;
  // The caller's props are spread first, so those named here win over them. `refreshing` stays
  // false while `isLoading` is true, since the posts are held empty and the query undefined during
  // that time.
  return (
    <ListWithHeaders
      {...list}
      data={feed.posts}
      testID={testID}
      overrideProps={FIRST_ROWS}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={{ paddingBottom: bottom }}
      refreshing={feed.isRefetching && !feed.isLoading}
      onRefresh={feed.onRefresh}
      query={feed.query}
      ItemSeparatorComponent={ItemSeparatorComponent}
      smallHeader={
        <Header.Small
          title={space?.name ?? ''}
          headerLeft={<BackButton />}
          headerRight={<SpaceHeaderAction space={space} />}
        />
      }
      largeHeader={
        <Header.Large title={space?.name} thumbnailImageUrl={space?.thumbnail_image_url} />
      }
      largeHeaderSubtitle={extraHeaderContent}
    />
  );
}
