import type { Post } from '@/data/posts/records';

/** Rows of one type look alike, so that a list can draw one in the place of another. */
export function getItemType(post: Post): string {
  if (post.is_pinned_at_top_of_space) return 'pinned';
  return [
    post.post_type || 'basic',
    post.cover_image && 'with-cover',
    post.body?.attachments_array?.length && 'with-trix',
    post.tiptap_body?.attachments?.length && 'with-tiptap',
    (post.name || post.display_title) && 'with-title',
  ]
    .filter(Boolean)
    .join('-');
}
