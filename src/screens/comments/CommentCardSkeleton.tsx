import { View } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { HStack } from '@/components/stacks/HStack';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { Spacer } from '@/components/stacks/Spacer';

const LINE_WIDTHS = [200, 180, 160, 210];

/** Stands in for the comments of a post while they load. */
export const CommentCardSkeleton = () => (
  <View style={{ marginHorizontal: 20 }} testID="comment-skeleton">
    <Spacer />
    <HStack>
      <Skeleton.Shape size={32} borderRadius={16} />
      <View>
        <Skeleton.Row width={80} height={8} />
        <Skeleton.Row width={60} height={6} />
      </View>
    </HStack>
    <Spacer />
    <View style={{ marginLeft: 38 }}>
      {LINE_WIDTHS.map((width) => (
        <Skeleton.Row key={width} width={width} height={10} />
      ))}
    </View>
    <Spacer />
    <ItemSeparatorComponent marginHorizontal={0} />
  </View>
);
