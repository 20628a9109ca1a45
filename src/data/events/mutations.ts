import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { patchRecord } from '@/api/query/patchRecord';
import { useMutation } from '@/api/query/useMutation';
import { getEventAttendeesUrl } from '@/api/urls/events';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';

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
        const names = ['get-posts', 'get-all-events', 'get-post'];
        // At once: until the lists are fetched again, the button would offer the same once more.
        patchRecord<Post>(
          ['get-home', ...names].map((name) => [name, communityId]),
          eventPost.id,
          () => ({ rsvp_status }),
        );
        for (const name of names) void apiClient.invalidateQueries(name);
      },
    },
  );
  return { attendEvent: mutateAsync, isLoading, isSuccess };
}
