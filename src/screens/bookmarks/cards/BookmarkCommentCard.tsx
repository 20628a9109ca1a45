/*
 * Shows a bookmarked comment under its post's name, or under a substitute when that name is empty
 * or missing.
 */
import type { BookmarkedComment } from '@/data/bookmarks/records';
import { t } from '@/i18n/translate';

import { PlaceLine } from './PlaceLine';
import { WrittenCard } from './WrittenCard';

export const BookmarkCommentCard = ({ comment }: { comment: BookmarkedComment }) => (
  <>
    <PlaceLine name={comment.post_name || t('bookmarks.untitledPost')} />
    <WrittenCard record={comment} />
  </>
);
