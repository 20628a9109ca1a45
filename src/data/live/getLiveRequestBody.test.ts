import type { QuickSearchRecord } from '@/data/search/records';

import { getLiveRequestBody } from './getLiveRequestBody';
import type { NewLiveRoom } from './records';

const chosen = (type: string, id: number): QuickSearchRecord => ({ id, type, attributes: {} });

const room: NewLiveRoom = {
  name: '',
  description: '',
  accessType: 'open',
  recordingEnabled: true,
  muteOnJoin: false,
  limitUrlSharing: false,
  roomType: 'conference',
  privateAccessSelection: [chosen('community_member', 5), chosen('space', 7), chosen('post', 9)],
};
const invited = (members_ids: number[], spaces_ids: number[]) => ({
  members_ids,
  member_tags_ids: [],
  space_groups_ids: [],
  spaces_ids,
});

test.each<[Partial<NewLiveRoom>, object | null]>([
  [{}, null],
  [{ accessType: 'public_stream' }, null],
  [{ accessType: 'secret' }, invited([5], [7])],
  [{ accessType: 'secret', privateAccessSelection: [] }, invited([], [])],
])('only a private room invites: %j', (changes, invited_entities_ids) => {
  expect(getLiveRequestBody({ ...room, ...changes })).toMatchObject({ invited_entities_ids });
});

test('a room that nobody has changed', () => {
  expect(JSON.stringify(getLiveRequestBody(room))).toBe(
    '{"access_type":"open","description":"","limit_url_sharing":false,"mute_on_join":false,' +
      '"name":"","invited_entities_ids":null,"recording_enabled":true,"room_type":"conference",' +
      '"view_type":"speaker_view"}',
  );
});
