/*
 * Signs a person in with a mailed code and answers who they are and which communities they belong
 * to. Asking for a code stores it in world.codes under the email of the person found, and
 * get_api_key looks there again before signIn makes a token. The calls depend on that order:
 * without a stored code no token is given.
 */
import { randomBytes, randomInt } from 'node:crypto';

import { communityAnswer, ownMemberAnswer } from '../answers/members';
import { offeredCommunities, type Api, type OpenCall } from '../server/api';
import { page } from '../server/paging';
import { invalid, Refusal } from '../server/refusal';
import { memberOf, personByEmail } from '../world/lookup';
import type { Person, World } from '../world/types';

export function sessionRoutes({ open, person, member }: Api) {
  open.post('/v1/send_otp_code', (call) => {
    const { world, body } = call;
    const email = String(body.email ?? '');
    const known = personByEmail(world, email);
    const memberships = known ? membershipsOf(call, known) : [];
    if (!known || memberships.length === 0) {
      throw invalid('We could not find a user with this email address.');
    }
    // The check for no memberships must come first, because every() is true for an empty list. One
    // membership in another state is enough to get a code.
    if (memberships.every(({ state }) => state === 'invited')) {
      throw invalid('Please accept your invitation to the community first.');
    }
    sendCode(world, known.email);
    return { success: true };
  });

  open.get('/v1/get_api_key', ({ world, request }) => {
    const [, credentials = ''] = /^Basic (.+)$/.exec(request.headers.authorization ?? '') ?? [];
    const [email = '', code] = Buffer.from(credentials, 'base64').toString().split(':');
    const known = personByEmail(world, email);
    if (!known || !code || world.codes.get(known.email) !== code) {
      throw new Refusal(401, 'The code is not valid.');
    }
    // Deleting the code makes it work once: the same credentials sent again end in the 401 above.
    world.codes.delete(known.email);
    return { token: signIn(known) };
  });

  person.get('/v1/me', ({ person: { id, email, name } }) => ({ id, email, name }));

  person.get('/v3/communities', (call) => {
    const own = offeredCommunities(call).filter((one) => memberOf(one, call.person.id));
    // The caller's own per_page comes later in the spread and wins over 100.
    const query = { per_page: '100', ...call.query };
    return page(own, query, (one) => communityAnswer(call.world, one));
  });

  member.get('/v3/communities/:communityId/community_member', (call) =>
    ownMemberAnswer(call.community, call.member),
  );
}

const membershipsOf = (call: OpenCall, { id }: Person) =>
  offeredCommunities(call).flatMap((community) => memberOf(community, id) ?? []);

/** The token names its owner, so it outlives a restart of the server. */
export const signIn = ({ id }: Person) => `${id}_${randomBytes(20).toString('hex')}`;

function sendCode(world: World, email: string) {
  // The draw runs from 0 to 999999, so 42 is padded to "000042" and each code has six digits.
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  // A new code replaces the one before it, so just the latest is accepted.
  world.codes.set(email, code);
  world.mailbox.unshift({
    to: email,
    subject: `${code} is your Kovalo code`,
    text: `Type ${code} in the app to sign in. It works once.`,
    code,
    sentAt: new Date().toISOString(),
  });
  world.print(`Code for ${email}: ${code}`);
}
