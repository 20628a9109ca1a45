/*
 * Shows the layout helpers, the empty message and the loading skeletons, with no state or data
 * behind them. The stacks and the spacer arrange the same three round tiles, so that differences
 * in spacing are easy to compare; the rest are rendered as they are, some with a space type to
 * bring out a variant.
 */
import { NotificationSkeleton } from '@/components/skeleton/NotificationSkeleton';
import { PostItemSkeleton } from '@/components/skeleton/PostItemSkeleton';
import { BaseSkeleton, Skeleton } from '@/components/skeleton/Skeleton';
import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import { Divider } from '@/components/stacks/Divider';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { HStack } from '@/components/stacks/HStack';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { Spacer } from '@/components/stacks/Spacer';
import { VStack } from '@/components/stacks/VStack';

import { Sample } from '../Sample';

/**
 * Elements are mere descriptions, so the same three can be used in several places at once, and
 * each place gets its own instance. They carry keys because the stacks receive them as an array.
 */
const tiles = [0, 1, 2].map((tile) => (
  <Skeleton.Shape key={tile} borderRadius={99} shouldAddMargin={false} />
));

export function Section() {
  // The two horizontal stacks show both signs of spacing: 16 pushes the tiles apart, while -20
  // pulls them over one another. The spacer sample takes two tiles by index.
  return (
    <>
      <Sample name="HStack, spacing 16 and -20">
        <HStack spacing={16}>{tiles}</HStack>
        <HStack spacing={-20}>{tiles}</HStack>
      </Sample>
      <Sample name="VStack, spacing 8">
        <VStack spacing={8}>{tiles}</VStack>
      </Sample>
      <Sample name="Spacer between two tiles" isRow>
        {tiles[0]}
        <Spacer width={48} />
        {tiles[1]}
      </Sample>
      <Sample name="Divider">
        <Divider />
      </Sample>
      <Sample name="ItemSeparatorComponent">
        <ItemSeparatorComponent />
      </Sample>
      <Sample name="EmptyMessage">
        <EmptyMessage title="Nothing here yet" description="Posts will appear here." />
        <EmptyMessage description="Try again" onPressDescription={() => {}} />
      </Sample>
      <Sample name="Skeleton" isRow>
        <Skeleton.Row />
        <Skeleton.Square />
        <Skeleton.Shape />
        <BaseSkeleton />
      </Sample>
      <Sample name="PostItemSkeleton">
        <PostItemSkeleton />
        <PostItemSkeleton spaceType="image" />
        <PostItemSkeleton spaceType="event" />
      </Sample>
      <Sample name="NotificationSkeleton">
        <NotificationSkeleton />
      </Sample>
      <Sample name="SpaceScreenSkeleton">
        <SpaceScreenSkeleton spaceType="event" />
      </Sample>
    </>
  );
}
