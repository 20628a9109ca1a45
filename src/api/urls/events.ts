/*
 * Builds the addresses of a community's events, an event's attendees and its live stream rooms.
 */
import {
  route,
  withQuery,
  type Id,
  type InCommunity,
  type Paged,
  type PagedFromFirst,
} from './build';

/**
 * Without a `role` the query holds only the paging, so attendees aren't narrowed by role.
 */
export const getEventAttendeesUrl = ({
  communityId,
  eventId,
  pageParam = 1,
  role,
}: PagedFromFirst & { eventId: Id; role?: string }) =>
  withQuery(
    route`/v1/community/${communityId}/events/${eventId}/event_attendees`,
    { per_page: 20, page: pageParam },
    { role },
  );

/**
 * `past_events` is in the fixed part of the query, so false is sent as `past_events=false`.
 */
export const getAllEvents = ({
  communityId,
  pageParam,
  showPastEvents = false,
}: Paged & { showPastEvents?: boolean }) =>
  withQuery(route`/v1/community/${communityId}/community_events`, {
    page: pageParam,
    per_page: 20,
    past_events: showPastEvents,
  });

export const getCreateLiveUrl = ({ communityId }: InCommunity) =>
  route`/v1/community/${communityId}/live_streams/rooms`;
