import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressableCard } from '@/components/buttons/PressableCard';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
import type { Comment } from '@/data/comments/records';
import { CommentCard } from '@/screens/comments/CommentCard';
import { useCommentOptions } from '@/screens/comments/useCommentOptions';
import { inWords } from '@/utils/inWords';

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
        <PressableCard
          accessibilityLabel={inWords(item.post_name || item.author?.name)}
          onPress={() => onPressComment(item)}
        >
          <CommentCard
            comment={item}
            shouldShowPostName
            shouldHideBookmarkLabel
            onPressOptions={() => openOptions(item)}
          />
        </PressableCard>
      )}
      contentContainerStyle={{ paddingTop: 12, paddingBottom: bottom }}
      query={query}
    />
  );
}
