import { deleteRecord } from '@/api/deleteRecord';
import { fetchRequest } from '@/api/fetchRequest';
import { hasId } from '@/api/isAnswer';
import { isUncertain } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers, type Undo } from '@/api/query/earlyChanges';
import { patchRecord } from '@/api/query/patchRecord';
import type { QueryKey } from '@/api/query/queryKey';
import { useMutation } from '@/api/query/useMutation';
import { getCreateBookmarkUrl, getDeleteBookmarkUrl } from '@/api/urls/bookmarks';
import { getMessagePlaces } from '@/data/chat/messageKeys';
import { patchComment, refetchComments } from '@/data/comments/cache';
import { MEMBER_COMMENTS_KEY } from '@/data/comments/keys';
import { LESSON_KEY } from '@/data/courses/keys';
import { PROFILE_KEY } from '@/data/members/keys';
import { POST_KEY } from '@/data/posts/keys';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';

import { BOOKMARKS_KEY } from './keys';
import type { Bookmark } from './records';

export type BookmarkType = 'post' | 'event' | 'comment' | 'lesson' | 'message';

/** Where the record stands that is bookmarked; each kind has fields of its own. */
export type BookmarkPlace = {
  bookmarkType: BookmarkType;
  postId?: number;
  spaceId?: number;
  courseId?: number | string;
  lessonId?: number | string;
  chatRoomUuid?: string;
};

type Bookmarkable = { id: number; bookmark_id?: number | null };
type CreatedBookmark = Pick<Bookmark, 'id' | 'community_member_id'>;

/** Sets or clears the bookmark's id on the cached records for which `isMeant` is true. */
function patchBookmarked(
  communityId: number,
  place: BookmarkPlace,
  isMeant: (record: Bookmarkable) => boolean,
  bookmark_id: number | null,
): Undo[] {
  const getFields = () => ({ bookmark_id });
  if (place.bookmarkType !== 'comment') {
    const which = isOneRecord(place) ? () => true : isMeant;
    return [patchRecord<Bookmarkable>(getRecordKeys(communityId, place), which, getFields)];
  }
  // A bookmark in the list of bookmarks doesn't name its post. That list is refetched anyway.
  return place.postId
    ? patchComment(communityId, place.postId, isMeant, getFields)
    : [patchRecord([[MEMBER_COMMENTS_KEY, communityId]], isMeant, getFields)];
}

function getRecordKeys(communityId: number, place: BookmarkPlace): QueryKey[] {
  switch (place.bookmarkType) {
    case 'lesson':
      return [[LESSON_KEY, communityId, place.courseId, place.lessonId]];
    case 'message':
      return getMessagePlaces(communityId, place.chatRoomUuid ?? '');
    default:
      return [[POST_KEY, communityId, place.postId, place.spaceId]];
  }
}

const isOneRecord = ({ bookmarkType }: BookmarkPlace) =>
  bookmarkType === 'lesson' || bookmarkType === 'post' || bookmarkType === 'event';

/** The platform may have done it all the same. */
const askAgain = (communityId: number, place: BookmarkPlace) => (error: Error) => {
  if (!isUncertain(error)) return;
  void apiClient.invalidateQueries([BOOKMARKS_KEY, communityId, place.bookmarkType]);
  if (place.bookmarkType !== 'comment') {
    getRecordKeys(communityId, place).forEach((key) => void apiClient.invalidateQueries(key));
  } else if (place.postId) void refetchComments(communityId, place.postId);
};

export function useCreateBookmark(place: BookmarkPlace) {
  const { bookmarkType } = place;
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(
    ({ recordId }: { recordId: number }) =>
      fetchRequest<CreatedBookmark>(
        getCreateBookmarkUrl({ communityId }),
        {
          method: 'POST',
          body: JSON.stringify({ record_id: recordId, bookmark_type: bookmarkType }),
          isAnswer: hasId,
        },
        true,
      ),
    {
      onSuccess({ id, community_member_id }, { recordId }) {
        void apiClient.refetchQueries([BOOKMARKS_KEY, communityId, bookmarkType]);
        void apiClient.invalidateQueries([PROFILE_KEY, communityId, community_member_id]);
        keepThroughOlderAnswers(
          patchBookmarked(communityId, place, (record) => record.id === recordId, id),
        );
      },
      onError: askAgain(communityId, place),
    },
  );
  return { createBookmark: mutateAsync, isLoading };
}

export function useDeleteBookmarkApi(place: BookmarkPlace) {
  const communityId = useCommunityId();
  const memberId = useCommunityMemberContext().currentCommunityMember?.id ?? 0;
  const { mutateAsync, isLoading } = useMutation(
    ({ bookmarkId }: { bookmarkId: number }) =>
      deleteRecord(getDeleteBookmarkUrl({ communityId, bookmarkId })),
    {
      onSuccess(_answer, { bookmarkId }) {
        void apiClient.invalidateQueries([PROFILE_KEY, communityId, memberId]);
        void apiClient.refetchQueries([BOOKMARKS_KEY, communityId, place.bookmarkType]);
        keepThroughOlderAnswers(
          patchBookmarked(
            communityId,
            place,
            ({ bookmark_id }) => bookmark_id === bookmarkId,
            null,
          ),
        );
      },
      onError: askAgain(communityId, place),
    },
  );
  return { deleteBookmark: mutateAsync, isLoading };
}
