import { useCoursePlaceholder } from '@/components/images/useCoursePlaceholder';
import type { Post } from '@/data/posts/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';

export const getCoverImage = (post: Post) => post.cardview_image || post.cover_image || undefined;

export const getPostTitle = (post: Post) => String(post.name || post.display_title || '').trim();

/** What cards, lists and the details show of a post that is no event. */
export function useBasicPostData({ post }: { post: Post }) {
  const coverImagePlaceholder = useCoursePlaceholder();
  const headline = useAsOfNow(() => getTimeDistanceFromNowStrict(post.created_at, true));
  const authorName = post.author?.name;
  return {
    coverImagePlaceholder,
    coverImage: getCoverImage(post),
    title: getPostTitle(post),
    headline,
    metaInfo: post.hide_meta_info ? headline : `${authorName ?? ''}\u00a0•\u00a0${headline}`,
    isImagePost: post.post_type === 'image',
    shouldHideMetaInfo: post.hide_meta_info,
    authorName,
  };
}
