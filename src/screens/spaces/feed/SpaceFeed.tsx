import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spinner } from '@/components/buttons/Spinner';
import { ListWithHeaders } from '@/components/lists/ListWithHeaders';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { useTheme } from '@/components/theme/useTheme';
import type { Post } from '@/data/posts/records';
import type { Space } from '@/data/spaces/records';
import { BackButton } from '@/screens/shared/spaceHeader/BackButton';
import { Header } from '@/screens/shared/spaceHeader/Header';

import { SpaceHeaderAction } from './SpaceHeaderAction';

export type SpaceFeedProps = {
  space: Space | undefined;
  data: Post[];
  renderItem: (row: { item: Post }) => ReactElement;
  ListEmptyComponent: ReactElement;
  /** Between the title and the rows. */
  extraHeaderContent?: ReactNode;
  isLoading: boolean;
  /** The member has pulled the list down. */
  isRefetching: boolean;
  isFetchingMore: boolean;
  onEndReached: () => void;
  onRefresh: () => void;
  testID?: string;
};

/** The posts of a space under its title. */
export function SpaceFeed({
  space,
  isLoading,
  isRefetching,
  isFetchingMore,
  extraHeaderContent,
  testID = 'post-feed-list',
  ...list
}: SpaceFeedProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <ListWithHeaders
      {...list}
      testID={testID}
      accessibilityLabel={testID}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={{ paddingBottom: bottom }}
      refreshing={isRefetching && !isLoading}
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
      ListFooterComponent={isFetchingMore ? <Footer /> : null}
    />
  );
}

const Footer = () => (
  <View style={styles.footer}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({
  footer: { height: 100, justifyContent: 'center' },
});
