/*
 * Chooses the look of an event post in a feed and makes the whole of it one button to the details.
 * The chosen child only receives what it draws, as the tap is handled here.
 */
import { Pressable } from '@/components/buttons/Pressable';
import type { Post } from '@/data/posts/records';

import type { DisplayView } from '../displayView';
import { ListEventPost } from './ListEventPost';
import { ThumbnailEventPost } from './ThumbnailEventPost';

type EventPostProps = {
  post: Post;
  displayView?: DisplayView | null;
  goToPostDetails: () => void;
  accessibilityLabel?: string;
};

export function EventPost({
  post,
  displayView,
  goToPostDetails,
  accessibilityLabel,
}: EventPostProps) {
  // The calendar shares its rows with the list. Any other view, null and undefined included, gets
  // the thumbnail, which is also told which view it is in.
  const isRow = displayView === 'list' || displayView === 'calendar';
  return (
    <Pressable accessibilityLabel={accessibilityLabel} onPress={goToPostDetails}>
      {isRow ? (
        <ListEventPost post={post} />
      ) : (
        <ThumbnailEventPost post={post} displayView={displayView} />
      )}
    </Pressable>
  );
}
