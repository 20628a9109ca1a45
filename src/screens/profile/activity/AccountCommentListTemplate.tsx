import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
import type { Comment } from '@/data/comments/records';
import { CommentCard } from '@/screens/shared/comments/CommentCard';
import { useCommentOptions } from '@/screens/shared/comments/useCommentOptions';

type AccountCommentListTemplateProps = {
  comments: Comment[];
  query: ListQuery;
  onPressComment: (comment: Comment) => void;
};

export function AccountCommentListTemplate({
  comments,
  query,
  onPressComment,
}: AccountCommentListTemplateProps) {
  const { bottom } = useSafeAreaInsets();
  const openOptions = useCommentOptions();
  return (
    <List
      data={comments}
      renderItem={({ item }) => (
        <Pressable onPress={() => onPressComment(item)}>
          <CommentCard
            comment={item}
            shouldShowPostName
            shouldHideBookmarkLabel
            onPressOptions={() => openOptions(item)}
          />
        </Pressable>
      )}
      contentContainerStyle={{ paddingTop: 12, paddingBottom: bottom }}
      query={query}
    />
  );
}
