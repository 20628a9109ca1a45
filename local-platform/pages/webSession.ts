import type { FastifyInstance, FastifyRequest } from 'fastify';

import { personOfToken } from '../server/api';
import { unauthenticated } from '../server/refusal';
import { sendPage } from './html';

/** Web views are frames of another site here; only such a cookie reaches their pages. */
const cookie = (value: string, more = '') =>
  `kovalo_session=${value}; Path=/; HttpOnly; Secure; SameSite=None; Partitioned${more}`;

/** Trades the app's token for a session of the web pages on the same host, and ends it. */
export function webSessionRoutes(app: FastifyInstance) {
  const path = '/api/mobile/v1/cookies';
  const tokenOf = ({ world, headers }: FastifyRequest) => {
    if (!personOfToken(world, headers.authorization)) throw unauthenticated();
    return headers.authorization!.slice('Token '.length);
  };
  // The browser's frame cannot send the header with its first load, so that load stays open.
  app.get(path, (_request, reply) => sendPage(reply, { title: 'Session', body: '' }));
  app.post(path, async (request, reply) => {
    reply.header('Set-Cookie', cookie(tokenOf(request)));
    return {};
  });
  app.delete(path, async (request, reply) => {
    tokenOf(request);
    reply.header('Set-Cookie', cookie('', '; Max-Age=0'));
    return {};
  });
}

/** Whose web session, or token in the address, a page was opened with. */
export function visitorOf({ world, headers, query }: FastifyRequest) {
  const session = /kovalo_session=(\w+)/.exec(headers.cookie ?? '')?.[1];
  const { token } = query as { token?: string };
  return personOfToken(world, `Token ${token ?? session}`);
}
