/*
 * Registers and removes the mobile devices of a person, unwraps tracked addresses, and lets a
 * member join through an invitation token. The first three routes act for a person without a
 * community, while joining needs a member and may add them to a space.
 */
import { spaceAnswer } from '../answers/spaces';
import type { Api } from '../server/api';
import { found, invalid } from '../server/refusal';
import { joinSpace } from '../world/membership';

export function deviceRoutes({ person, member }: Api) {
  person.post('/v1/mobile_devices', ({ world, person: { id: userId }, body }) => {
    const id = world.nextId();
    const token = String(body.device_token ?? '');
    world.devices.set(id, { userId, token, type: String(body.device_type ?? '') });
    return { id };
  });
  person.post('/v1/mobile_devices/:deviceId/logout', ({ world, params }) => {
    world.devices.delete(Number(params.deviceId));
  });

  /** Addresses in the platform's e-mails carry their target along. */
  person.get('/v3/deep_link_url_resolutions', ({ query }) => {
    // The check comes first because the URL constructor throws on text it can't parse. Such text,
    // and an address without a target, is returned unchanged.
    const tracked = URL.canParse(query.url ?? '') ? new URL(query.url!) : null;
    return { url: tracked?.searchParams.get('target') ?? query.url };
  });

  member.post('/v3/community/:communityId/invitation_links/:token/join', (call) => {
    const { community, member: joining, params } = call;
    const spaceId = community.invitations.get(params.token!);
    // Undefined and null differ here: an unknown token is refused, while a known one that holds
    // null leads to no particular space and joins none.
    if (spaceId === undefined) throw invalid('This invitation is no longer valid.');
    if (spaceId === null) return { redirect_to_space_id: null };
    const space = found(community.spaces.find(({ id }) => id === spaceId));
    joinSpace(call.world, community, space, joining);
    return { redirect_to_space_id: spaceId, space: spaceAnswer(community, space, joining) };
  });
}
