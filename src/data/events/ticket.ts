import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { updatePostEverywhere } from '@/data/posts/cache';
import { POST_KEY, POSTS_KEY } from '@/data/posts/keys';
import type { Post } from '@/data/posts/records';
import { refreshHome } from '@/data/spaces/refreshHome';

type Ticket = { communityId: number; eventId: Post['id'] };

/** The platform has taken the money: nobody is offered a second ticket, however late the next answer. */
export const showTicketBought = ({ communityId, eventId }: Ticket) =>
  keepThroughOlderAnswers([
    updatePostEverywhere({ communityId, postId: eventId }, (event) => ({
      ...event,
      rsvp_status: 'yes',
    })),
  ]);

/** Asks for the event again wherever it shows. */
export function refreshEvent({ communityId, eventId }: Ticket) {
  refreshHome(communityId);
  void apiClient.invalidateQueries([POSTS_KEY, communityId]);
  void apiClient.invalidateQueries([POST_KEY, communityId, eventId]);
}
