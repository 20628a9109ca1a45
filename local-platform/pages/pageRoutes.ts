import path from 'node:path';

import type { FastifyInstance } from 'fastify';

import { notFound } from '../server/refusal';
import { createStaticFiles } from '../server/staticFiles';
import type { WebApp } from '../server/webApp';
import { sendPage } from './html';
import { mailboxPage } from './mailbox';

/** The platform's web pages, the sample's media files and, everywhere else, the built app. */
export function pageRoutes(app: FastifyInstance, webApp: WebApp) {
  const serveMedia = createStaticFiles(path.join(__dirname, '../media/files'));

  app.get('/mailbox', (request, reply) => sendPage(reply, mailboxPage(request.world)));

  app.get<{ Params: { '*': string } }>('/media/*', async (request, reply) => {
    if (!(await serveMedia(request, reply, request.params['*']))) throw notFound();
    return reply;
  });

  app.setNotFoundHandler(async (request, reply) => {
    const [pathname = '/'] = request.url.split('?');
    if (request.method !== 'GET' || pathname.startsWith('/api/')) throw notFound();
    if (await webApp.file(request, reply, decodeURIComponent(pathname))) return reply;
    // A missing script or picture must not turn into the app's page.
    if (path.extname(pathname) && request.headers['sec-fetch-dest'] !== 'document')
      throw notFound();
    return webApp.page(request, reply);
  });
}
