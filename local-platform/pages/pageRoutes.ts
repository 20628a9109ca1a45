import path from 'node:path';

import type { FastifyInstance } from 'fastify';

import { notFound } from '../server/refusal';
import { createStaticFiles } from '../server/staticFiles';
import type { WebApp } from '../server/webApp';
import { accountPages } from './accountPages';
import { communityPages, otherPage } from './communityPages';
import { editorPages } from './editorPages';
import { sendPage } from './html';
import { plainPages } from './plainPages';
import { webSessionRoutes } from './webSession';

/** The platform's web pages, the sample's media files and, everywhere else, the built app. */
export function pageRoutes(app: FastifyInstance, webApp: WebApp) {
  webSessionRoutes(app);
  plainPages(app);
  accountPages(app);
  communityPages(app, webApp);
  editorPages(app);

  const serveMedia = createStaticFiles(path.join(__dirname, '../media/files'));
  app.get<{ Params: { '*': string } }>('/media/*', async (request, reply) => {
    // Pages that the app builds itself, such as that of a video, have no origin.
    if (request.headers.origin === 'null') reply.header('Access-Control-Allow-Origin', '*');
    if (!(await serveMedia(request, reply, request.params['*']))) throw notFound();
    return reply;
  });

  app.setNotFoundHandler(async (request, reply) => {
    const [pathname = '/'] = request.url.split('?');
    const wanted = request.headers['sec-fetch-dest'];
    if (request.method !== 'GET' || pathname.startsWith('/api/')) throw notFound();
    if (await webApp.file(request, reply, decodeURIComponent(pathname))) return reply;
    if (pathname === '/favicon.ico') return reply.code(204).send();
    if (wanted === 'iframe') return sendPage(reply, otherPage(request));
    // A missing script or picture must not turn into the app's page.
    if (path.extname(pathname) && wanted !== 'document') throw notFound();
    return webApp.page(request, reply);
  });
}
