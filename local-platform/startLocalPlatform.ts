import Fastify, { type FastifyInstance } from 'fastify';

import { controlRoutes } from './control/controlRoutes';
import { applyFault, loseAnswer } from './control/faults';
import { pageRoutes } from './pages/pageRoutes';
import { allRoutes } from './routes/allRoutes';
import { serviceRoutes } from './routes/services';
import { storageRoutes } from './routes/uploads';
import { createApi } from './server/api';
import { serveCable } from './server/cable';
import { answerFailures } from './server/failures';
import { answerLoosely } from './server/looseAnswers';
import { allowOtherOrigins } from './server/otherOrigins';
import { createWebApp } from './server/webApp';
import { createWorlds, readHost } from './server/worlds';
import type { SeedName, World } from './world/types';

declare module 'fastify' {
  interface FastifyRequest {
    world: World;
    /** The community (or "login") whose sub-host was asked. */
    subHost: string | null;
    isAnswerLost?: boolean;
  }
}

export type LocalPlatformOptions = {
  port?: number;
  /** Folder of the built app; without it only the API and the web pages answer. */
  webRoot?: string;
  seed?: SeedName;
  branded?: boolean;
  /** Receives the one-time codes and other news. */
  print?: (line: string) => void;
};

/** The server without its port, for tests that inject requests. */
export function createLocalPlatform({
  webRoot,
  seed = 'usual',
  branded = false,
  print = () => {},
}: LocalPlatformOptions = {}): FastifyInstance {
  const worlds = createWorlds({ seed, branded, print });
  const app = Fastify({
    bodyLimit: 250 * 1024 * 1024,
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true },
  });

  // The app names JSON as its content also where it sends none.
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      done(null, body ? JSON.parse(String(body)) : undefined);
    } catch (error) {
      done(Object.assign(error as Error, { statusCode: 400 }));
    }
  });
  app.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) => done(null, body));

  app.addHook('onRequest', async (request) => {
    const { host = '' } = request.headers;
    request.world = worlds.of(host);
    request.subHost = readHost(host).subHost;
  });
  allowOtherOrigins(app);
  app.addHook('preHandler', async (request, reply) => {
    if (request.url.startsWith('/control')) return;
    const { method, url: path, headers, body } = request;
    const isFile = request.routeOptions.url === undefined || path.startsWith('/media/');
    if (!isFile) {
      const host = headers.host ?? '';
      // The storage tells a file's bytes itself.
      const text = Buffer.isBuffer(body) ? undefined : body;
      request.world.received.requests.push({ method, host, path, headers, body: text });
    }
    await applyFault(request, reply);
  });
  app.addHook('onSend', loseAnswer);
  answerFailures(app);
  answerLoosely(app);

  allRoutes(createApi(app));
  controlRoutes(app, worlds);
  serviceRoutes(app);
  storageRoutes(app);
  pageRoutes(app, createWebApp(webRoot));

  const closeCable = serveCable(app.server, worlds);
  app.addHook('preClose', async () => closeCable());
  return app;
}

/** Listens on this machine only; the port 0 takes any free one. */
export async function startLocalPlatform({ port = 4000, ...options }: LocalPlatformOptions = {}) {
  const app = createLocalPlatform(options);
  await app.listen({ port, host: 'localhost' });
  const address = app.server.address();
  const usedPort = typeof address === 'object' && address ? address.port : port;
  return {
    port: usedPort,
    origin: `http://localhost:${usedPort}`,
    close: () => app.close(),
  };
}
