import { View } from 'react-native';

import { PostItemSkeleton } from './PostItemSkeleton';

export function SpaceScreenSkeleton({ spaceType }: { spaceType?: string }) {
  return (
    <View style={{ marginTop: 8 }}>
      {Array.from({ length: 5 }, (_, index) => (
        <PostItemSkeleton key={index} spaceType={spaceType} />
      ))}
    </View>
  );
}
