import { getBookmarksUrl } from '@/api/urls/bookmarks';
import { useCommunityList } from '@/data/session/useCommunityQuery';

import { BOOKMARKS_KEY } from './keys';
import type { BookmarkType } from './mutations';
import type { Bookmark } from './records';

/** What the member has bookmarked, one kind at a time. */
export function useBookmarksApi({ bookmarkType }: { bookmarkType: BookmarkType }) {
  const { records, ...list } = useCommunityList<Bookmark>(
    [BOOKMARKS_KEY, bookmarkType],
    (communityId, pageParam) => getBookmarksUrl({ communityId, pageParam, bookmarkType }),
  );
  return { bookmarks: records, ...list };
}
