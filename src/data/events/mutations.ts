import { fetchRequest } from '@/api/fetchRequest';
import { isUncertain } from '@/api/lostAnswer';
import apiClient from '@/api/query/apiClient';
import { useMutation } from '@/api/query/useMutation';
import { getEventAttendeesUrl } from '@/api/urls/events';
import { POST_KEY, POSTS_KEY } from '@/data/posts/keys';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';

import { EVENTS_KEY } from './keys';
import { refreshEvent, showAttendance } from './ticket';

type Attendance = {
  post: Post;
  /** Answers an invitation with "not going". */
  isDeclining?: boolean;
};

type Options = {
  eventPost: Post;
  hasToRefetchPosts?: boolean;
  onSuccess?: () => void;
};

/** Attends an event, or stops attending it. */
export function useEventAttendeesMutation({
  eventPost,
  hasToRefetchPosts = false,
  onSuccess,
}: Options) {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading, isSuccess } = useMutation(
    ({ post, isDeclining }: Attendance) => {
      const isLeaving = isDeclining || post.rsvp_status === 'yes';
      const role = isLeaving ? undefined : 'participant';
      return fetchRequest<Pick<Post, 'rsvp_status'>>(
        getEventAttendeesUrl({ communityId, eventId: post.id, role }),
        { method: isLeaving ? 'DELETE' : 'POST' },
        true,
      );
    },
    {
      scope: ({ post }) => `attend-${post.id}`,
      onSuccess({ rsvp_status }) {
        onSuccess?.();
        if (!hasToRefetchPosts) return;
        showAttendance({ communityId, eventId: eventPost.id }, rsvp_status);
        for (const name of [POSTS_KEY, EVENTS_KEY, POST_KEY]) {
          void apiClient.invalidateQueries(name);
        }
      },
      onError(error, { post }) {
        // The platform may have made the change all the same.
        if (isUncertain(error)) refreshEvent({ communityId, eventId: post.id });
      },
    },
  );
  return { attendEvent: mutateAsync, isLoading, isSuccess };
}
