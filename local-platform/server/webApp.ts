/*
 * Answers with the start page of the app and with its files. The page is read from disk at each
 * request and gets the settings of the asked world as a script in its head, while the files come
 * from the memory of the static file server. Without a folder the page is a short notice and files
 * count as missing.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';

import type { FastifyReply, FastifyRequest } from 'fastify';

import { buildSettingsOf } from './buildSettings';
import { createStaticFiles } from './staticFiles';

const noApp = `<!doctype html><meta charset="utf-8"><title>Local platform</title>
<p>This server answers the API alone: it was started without a built app.`;

/** The built app; its page brings the settings of the world that serves it. */
export function createWebApp(webRoot: string | undefined) {
  const serveFile = webRoot ? createStaticFiles(webRoot) : null;

  return {
    async page(request: FastifyRequest, reply: FastifyReply) {
      const html = webRoot && (await readFile(path.join(webRoot, 'index.html'), 'utf8'));
      // A "</script>" inside a setting would end the script early; the escape reads back as "<".
      const settings = JSON.stringify(buildSettingsOf(request.world)).replaceAll('<', '\\u003c');
      return reply
        .header('Content-Type', 'text/html; charset=utf-8')
        .header('Cache-Control', 'no-store')
        .send(
          html
            ? html.replace(
                '<head>',
                `<head><script>window.kovaloBuildSettings=${settings}</script>`,
              )
            : noApp,
        );
    },
    async file(request: FastifyRequest, reply: FastifyReply, name: string) {
      return serveFile ? serveFile(request, reply, name) : false;
    },
  };
}

export type WebApp = ReturnType<typeof createWebApp>;
