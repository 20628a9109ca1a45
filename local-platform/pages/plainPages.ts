import type { FastifyInstance } from 'fastify';

import { embeds } from '../content/embeds';
import { found } from '../server/refusal';
import { escapeHtml, sendPage } from './html';
import { mailboxPage } from './mailbox';

const paragraphs = (title: string, ...texts: string[]) => ({
  title,
  body: `<h1>${title}</h1>${texts.map((text) => `<p>${text}</p>`).join('')}`,
});

const embedStyle = `:root{color-scheme:light dark} body{margin:0;font:15px system-ui,sans-serif} main{padding:0 16px}
  video,img,table{width:100%} table{border-collapse:collapse} td{padding:9px 0;border-top:1px solid #8884}`;

const kilnTable = `<table>${[
  ['Monday', 'Bisque', '980 °C'],
  ['Wednesday', 'Glaze', '1222 °C'],
  ['Friday', 'Bisque', '980 °C'],
  ['Sunday', 'Cooling. Do not open.', ''],
]
  .map((row) => `<tr>${row.map((cell) => `<td>${cell}</td>`).join('')}</tr>`)
  .join('')}</table>`;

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

  /** A page that a post links to. Like most, it says what its site is called. */
  app.get('/magazine/why-green-wood', ({ world }, reply) => {
    const { title, description, provider_name, thumbnail_url } = embeds(world).article!;
    return sendPage(reply, {
      title: title ?? '',
      head: `<meta property="og:site_name" content="${provider_name}">
        <link rel="icon" href="/media/logos/growers-icon.webp">`,
      body: `<h1>${title}</h1><img src="${thumbnail_url}"><p>${description}</p>`,
    });
  });

  /** The platform's own page around an embedded one, as the app's embeds show it. */
  app.get<{ Params: { name: string } }>('/embed/:name', ({ world, params }, reply) => {
    const { title, embed_type: type, thumbnail_url: picture } = found(embeds(world)[params.name]);
    const content =
      type === 'video'
        ? `<video src="${world.origin}/media/videos/harbour-walk.mp4" controls playsinline></video>`
        : `<main><h3>${escapeHtml(title ?? '')}</h3>${picture ? `<img src="${picture}">` : kilnTable}</main>`;
    const inner = escapeHtml(`<style>${embedStyle}</style>${content}`);
    return sendPage(reply, {
      title: title ?? '',
      bringsWebview: false,
      body: `<style>body{padding:0}iframe{border:0;width:100%;aspect-ratio:3/2}</style>
        <iframe srcdoc="${inner}" title="${escapeHtml(title ?? '')}"></iframe>`,
    });
  });
}
