import { PressableCard } from '@/components/buttons/PressableCard';
import type { Post } from '@/data/posts/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { getPostTitle } from '@/screens/posts/useBasicPostData';
import { inWords } from '@/utils/inWords';

type PostCardProps = Omit<React.ComponentProps<typeof PressableCard>, 'accessibilityLabel'> & {
  post: Post;
};

/** The surface of a post in a list. Screen readers get the post as one, and then its buttons. */
export function PostCard({ post, ...card }: PostCardProps) {
  const age = useAsOfNow(() => getTimeDistanceFromNowStrict(post.created_at, true));
  const title = getPostTitle(post);
  const text = post.body_plain_text_without_attachments;
  return (
    <PressableCard
      {...card}
      accessibilityLabel={inWords(
        title,
        !post.hide_meta_info && post.author?.name,
        age,
        // The title of a picture is its text.
        text !== title && text,
      )}
    />
  );
}
