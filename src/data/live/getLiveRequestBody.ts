import type { QuickSearchRecord } from '@/data/search/records';

import type { NewLiveRoom } from './records';

export const getLiveRequestBody = ({ privateAccessSelection, ...room }: NewLiveRoom) => ({
  access_type: room.accessType,
  description: room.description,
  limit_url_sharing: room.limitUrlSharing,
  mute_on_join: room.muteOnJoin,
  name: room.name,
  invited_entities_ids: room.accessType === 'secret' ? getInvitedIds(privateAccessSelection) : null,
  recording_enabled: room.recordingEnabled,
  room_type: room.roomType,
  view_type: room.viewType ?? 'speaker_view',
});

function getInvitedIds(selection: QuickSearchRecord[]) {
  const idsOf = (wanted: string) =>
    selection.filter(({ type }) => type === wanted).map(({ id }) => id);
  return {
    members_ids: idsOf('community_member'),
    member_tags_ids: idsOf('member_tag'),
    space_groups_ids: idsOf('space_group'),
    spaces_ids: idsOf('space'),
  };
}
