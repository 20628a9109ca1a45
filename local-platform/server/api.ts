/*
 * Registers the REST routes and prepares what their answers work with. Each kind of route has a
 * reader that turns the request into a call: the member's reader builds on the person's, which
 * builds on the open one. A reader that refuses throws, so the route's own function doesn't run.
 * Reading the token and choosing the communities on offer are exported for use elsewhere.
 */
import type { FastifyInstance, FastifyRequest, HTTPMethods } from 'fastify';

import { memberOf } from '../world/lookup';
import type { CommunityState, Member, Person, World } from '../world/types';
import { found, unauthenticated } from './refusal';

export type Query = Record<string, string | undefined>;

/** A request that needs no session. */
export type OpenCall = {
  world: World;
  params: Record<string, string>;
  query: Query;
  body: Record<string, unknown>;
  request: FastifyRequest;
};

export type PersonCall = OpenCall & { person: Person };

/** A request about one community, by a member of it. */
export type MemberCall = PersonCall & { community: CommunityState; member: Member };

type Route<Call> = <Answer>(path: string, answer: (call: Call) => Answer | Promise<Answer>) => void;
type Routes<Call> = Record<'get' | 'post' | 'put' | 'patch' | 'delete', Route<Call>>;

/**
 * The REST routes in three kinds: `open` to everybody, for any signed-in `person`, and for a
 * `member` of the community that the path names as `:communityId`.
 */
export type Api = {
  open: Routes<OpenCall>;
  person: Routes<PersonCall>;
  member: Routes<MemberCall>;
};

export function createApi(app: FastifyInstance): Api {
  const routes = <Call>(read: (request: FastifyRequest) => Call): Routes<Call> => {
    const method =
      (name: HTTPMethods): Route<Call> =>
      (path, answer) => {
        app.route({
          method: name,
          url: `/api/mobile${path}`,
          // The reader runs first, inside the async handler, so its refusal becomes a rejected
          // promise for the error handler. An answer of null or undefined is sent as an empty
          // record.
          handler: async (request) => (await answer(read(request))) ?? {},
        });
      };
    return {
      get: method('GET'),
      post: method('POST'),
      put: method('PUT'),
      patch: method('PATCH'),
      delete: method('DELETE'),
    };
  };
  return { open: routes(openCall), person: routes(personCall), member: routes(memberCall) };
}

export const openCall = (request: FastifyRequest): OpenCall => ({
  world: request.world,
  params: request.params as Record<string, string>,
  query: request.query as Query,
  body: (request.body ?? {}) as Record<string, unknown>,
  request,
});

function personCall(request: FastifyRequest): PersonCall {
  const call = openCall(request);
  const person = personOfToken(call.world, request.headers.authorization);
  if (!person) throw unauthenticated();
  return { ...call, person };
}

function memberCall(request: FastifyRequest): MemberCall {
  const call = personCall(request);
  // A missing or non-numeric id becomes NaN, which equals no community's id.
  const communityId = Number(call.params.communityId);
  const community = found(offeredCommunities(call).find(({ id }) => id === communityId));
  const member = found(memberOf(community, call.person.id));
  return { ...call, community, member };
}

/** A community's own app knows no other community. */
export function offeredCommunities({ world, request }: OpenCall): CommunityState[] {
  // Without the header, this can match a community whose appId is undefined too. The check of
  // own.appId below then still offers all communities instead of that one.
  const own = world.communities.find(({ appId }) => appId === request.headers['x-app-id']);
  return own?.appId ? [own] : world.communities;
}

/** Reads "Token …" as the app sends it. */
export function personOfToken(world: World, authorization: string | undefined) {
  // "Token 12_abc" gives user 12. A missing header or another form gives NaN, which finds nobody.
  const userId = Number(authorization?.match(/^Token (\d+)_/)?.[1]);
  return world.people.find(({ id }) => id === userId);
}
