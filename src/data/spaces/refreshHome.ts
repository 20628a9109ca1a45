import apiClient from '@/api/query/apiClient';
import { EVENTS_KEY } from '@/data/events/keys';
import { HOME_KEY } from '@/data/home/keys';

/** The home screen shows what is new in the spaces that the member belongs to. */
export function refreshHome(communityId: number) {
  void apiClient.invalidateQueries([HOME_KEY, communityId]);
  void apiClient.invalidateQueries([EVENTS_KEY, communityId]);
}
