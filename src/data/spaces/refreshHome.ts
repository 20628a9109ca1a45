import apiClient from '@/api/query/apiClient';

/** The home screen shows what is new in the spaces that the member belongs to. */
export function refreshHome(communityId: number) {
  void apiClient.invalidateQueries(['get-home', communityId]);
  void apiClient.invalidateQueries(['get-all-events', communityId]);
}
