import { sayRefusal } from '@/api/sayRefusal';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { useCreateBookmark, useDeleteBookmarkApi, type BookmarkPlace } from './mutations';

type Bookmarkable = { id: number; bookmark_id?: number | string | null };

/** Bookmarks a record, or takes its bookmark away, and says so once it is done or refused. */
export function useToggleBookmark(place: BookmarkPlace) {
  const { createBookmark, isLoading: isCreating } = useCreateBookmark(place);
  const { deleteBookmark, isLoading: isDeleting } = useDeleteBookmarkApi(place);

  const toggleBookmark = async ({ id: recordId, bookmark_id }: Bookmarkable) => {
    const request = bookmark_id
      ? deleteBookmark({ bookmarkId: Number(bookmark_id) })
      : createBookmark({ recordId });
    await request.then(
      () => showToast(t(bookmark_id ? 'bookmarks.removeSuccess' : 'bookmarks.addedSuccess')),
      sayRefusal,
    );
  };
  return { toggleBookmark, isLoading: isCreating || isDeleting };
}
