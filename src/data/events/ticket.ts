import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { updatePostEverywhere } from '@/data/posts/cache';
import { POST_KEY, POSTS_KEY } from '@/data/posts/keys';
import type { Post } from '@/data/posts/records';
import { refreshHome } from '@/data/spaces/refreshHome';

type Ticket = { communityId: number; eventId: Post['id'] };

/** Marks the ticket as bought. No stale answer undoes it, or a second one would be offered. */
export const showTicketBought = ({ communityId, eventId }: Ticket) =>
  keepThroughOlderAnswers([
    updatePostEverywhere({ communityId, postId: eventId }, (event) => ({
      ...event,
      rsvp_status: 'yes',
    })),
  ]);

/** Refetches the event wherever it shows. */
export function refreshEvent({ communityId, eventId }: Ticket) {
  refreshHome(communityId);
  void apiClient.invalidateQueries([POSTS_KEY, communityId]);
  void apiClient.invalidateQueries([POST_KEY, communityId, eventId]);
}
