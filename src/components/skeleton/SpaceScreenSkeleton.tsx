import { View } from 'react-native';

import { column } from '../containers/column';
import { PostItemSkeleton } from './PostItemSkeleton';

export function SpaceScreenSkeleton({ spaceType }: { spaceType?: string }) {
  return (
    <View style={{ ...column, marginTop: 8 }}>
      {Array.from({ length: 5 }, (_, index) => (
        <PostItemSkeleton key={index} spaceType={spaceType} />
      ))}
    </View>
  );
}
