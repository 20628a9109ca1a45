import type { FastifyInstance } from 'fastify';

import { embeds } from '../content/embeds';
import { found } from '../server/refusal';
import { escapeHtml, sendPage } from './html';
import { mailboxPage } from './mailbox';

const paragraphs = (title: string, ...texts: string[]) => ({
  title,
  body: `<h1>${title}</h1>${texts.map((text) => `<p>${text}</p>`).join('')}`,
});

export function plainPages(app: FastifyInstance) {
  app.get('/mailbox', (request, reply) => sendPage(reply, mailboxPage(request.world)));
  app.get('/terms', (_request, reply) =>
    sendPage(
      reply,
      paragraphs(
        'Terms of service',
        'Be kind.',
        'Put the tools back.',
        'Sample text, binds nobody.',
      ),
    ),
  );
  app.get('/privacy', (_request, reply) =>
    sendPage(
      reply,
      paragraphs('Privacy policy', 'This platform forgets everything when it stops.'),
    ),
  );

  /** The platform's own page around an embedded one, as the app's embeds show it. */
  app.get<{ Params: { name: string } }>('/embed/:name', ({ world, params }, reply) => {
    const { title, embed_type: type, thumbnail_url: picture } = found(embeds(world)[params.name]);
    const content =
      type === 'video'
        ? `<video src="${world.origin}/media/videos/harbour-walk.mp4" controls playsinline></video>`
        : `<h3>${escapeHtml(title ?? '')}</h3>${picture ? `<img src="${picture}">` : ''}`;
    const inner = escapeHtml(`<style>body{margin:0}video{width:100%}</style>${content}`);
    return sendPage(reply, {
      title: title ?? '',
      bringsWebview: false,
      body: `<style>body{padding:0}iframe{border:0;width:100%;aspect-ratio:3/2}</style>
        <iframe srcdoc="${inner}" title="${escapeHtml(title ?? '')}"></iframe>`,
    });
  });
}
