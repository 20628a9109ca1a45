import { fetchRequest } from '@/api/fetchRequest';
import { hasId } from '@/api/isAnswer';
import apiClient from '@/api/query/apiClient';
import { keepThroughOlderAnswers } from '@/api/query/earlyChanges';
import { getPostUrl } from '@/api/urls/posts';
import { updatePostEverywhere } from '@/data/posts/cache';
import { POST_KEY, POSTS_KEY } from '@/data/posts/keys';
import type { Post } from '@/data/posts/records';
import { refreshHome } from '@/data/spaces/refreshHome';

type OfEvent = { communityId: number; eventId: Post['id'] };

export const hasTicket = ({ rsvp_status }: Pick<Post, 'rsvp_status'>) => rsvp_status === 'yes';

/**
 * Shows at once whether the member goes, as long as the lists are refetched. No stale answer undoes
 * it, or the button would offer the same again, such as a second ticket.
 */
export const showAttendance = (
  { communityId, eventId }: OfEvent,
  rsvp_status: Post['rsvp_status'],
) =>
  keepThroughOlderAnswers([
    updatePostEverywhere({ communityId, postId: eventId }, (event) => ({ ...event, rsvp_status })),
  ]);

/** What the platform says of an event now, whatever a feed holds. */
export async function fetchEvent(communityId: number, { id, space }: Post) {
  const url = getPostUrl({ communityId, spaceId: space?.id, postId: id });
  const event = await fetchRequest<Post>(url, { isAnswer: hasId }, true);
  showAttendance({ communityId, eventId: id }, event.rsvp_status);
  return event;
}

/** Refetches the event wherever it shows. */
export function refreshEvent({ communityId, eventId }: OfEvent) {
  refreshHome(communityId);
  void apiClient.invalidateQueries([POSTS_KEY, communityId]);
  void apiClient.invalidateQueries([POST_KEY, communityId, eventId]);
}
