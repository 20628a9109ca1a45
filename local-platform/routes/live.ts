/*
 * Starts live rooms and lists them as banners, and confirms a checkout by opening the spaces that
 * are for sale. Starting a room stores it first and then notifies the members that invitedIds
 * selects, either the whole community or a chosen circle. The checkout route reads nothing of the
 * transaction and changes memberships through joinSpace.
 */
import type { Api, MemberCall } from '../server/api';
import { forbidden } from '../server/refusal';
import { joinSpace } from '../world/membership';
import { notify } from '../world/notify';

export function liveRoutes({ member: routes }: Api) {
  routes.get('/v3/community/:communityId/live/banners', ({ community }) =>
    community.liveRooms.map((record) => ({ record })),
  );
  routes.post('/v1/community/:communityId/live_streams/rooms', (call) => {
    const { world, community, member, body } = call;
    if (!member.features.can_create_live_streams) throw forbidden();
    const id = world.nextId();
    // An empty name falls back to the default as well, which ?? would not do.
    const name = String(body.name || `Live with ${member.name}`);
    const room = { id, name, live_at: new Date().toISOString() };
    // Added at the front, so the banners show the newest room first.
    community.liveRooms.unshift(room);
    for (const memberId of invitedIds(call)) {
      notify(world, community, {
        memberId,
        actorId: member.id,
        action: 'live_stream_went_live',
        displayAction: 'went live in',
        notifiableType: 'Live::Room',
        notifiable: { id },
        title: name,
        url: `http://${community.host}/live/${id}`,
      });
    }
    return { ...room, slug: String(id), url: `http://${community.host}/live/${id}` };
  });

  routes.get(
    '/v1/community/:communityId/paywalls/checkout/confirmations/:transactionId',
    ({ world, community, member }) => {
      // Whatever was bought opens the rooms that are for sale.
      for (const space of community.spaces) {
        // A space without lock screen blocks yields undefined here and is passed over.
        const isForSale = space.lock_screen_blocks?.some(({ type }) => type === 'paywalls');
        if (isForSale) joinSpace(world, community, space, member);
      }
      return { access_unlocked: true };
    },
  );
}

type Invited = { members_ids: string[]; spaces_ids: string[] };

/** Whom a live is for. The quick search, where members are chosen, puts the type before an id. */
function invitedIds({ community, body }: MemberCall) {
  // Any access type but 'secret' reaches every member, and the lists of invited entities are read
  // only past this point.
  if (body.access_type !== 'secret') return community.members.keys();
  // The prefixes are handled in opposite ways: 'community_member-12' is cut down to 12, while the
  // id 5 of a space is extended to 'space-5' and looked for in the list.
  const { members_ids: members, spaces_ids: spaces } = body.invited_entities_ids as Invited;
  const ofSpaces = community.spaces.filter(({ id }) => spaces.includes(`space-${id}`));
  // The set gives a member one notification, even when invited both by name and through several
  // spaces.
  return new Set([
    ...members.map((id) => Number(id.replace('community_member-', ''))),
    ...ofSpaces.flatMap(({ memberIds }) => [...memberIds]),
  ]);
}
