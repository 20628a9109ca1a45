/*
 * Adds two endpoints that each check a key of their own before doing anything else and answer 401
 * if it is wrong. One stores analytics events in the world, the other searches the local scenes
 * and describes them as GIFs.
 */
import type { FastifyInstance } from 'fastify';

import type { GifResult } from '../../src/data/gifs/records';
import { GIF_WIDTH, scenes } from '../media/pictures';
import { ANALYTICS_KEY, GIF_KEY } from '../server/buildSettings';
import { Refusal } from '../server/refusal';

/** The analytics endpoint and the GIF service: neither belongs to the REST API. */
export function serviceRoutes(app: FastifyInstance) {
  app.post('/analytics/track_events', async ({ world, headers, body }) => {
    if (headers['x-api-key'] !== ANALYTICS_KEY) throw new Refusal(401, 'Unknown key.');
    // The body is kept whole as one entry, however many events it carries.
    world.received.events.push(body as Record<string, unknown>);
    return {};
  });

  /** "trending" without a search text. */
  app.get<{ Querystring: Record<string, string> }>('/v1/gifs/:kind', async ({ query, world }) => {
    const { api_key: key, q = '', limit = '25' } = query;
    if (key !== GIF_KEY) throw new Refusal(401, 'Unknown key.');
    // An empty text matches each scene, so a request without one lists them all up to `limit`.
    const matching = scenes.filter(({ name }) => name.includes(q.trim().toLowerCase()));
    return {
      data: matching.slice(0, Number(limit)).map(({ name, width, height }): GifResult => {
        // The height follows the scene's proportions: if `GIF_WIDTH` were 200, a scene of 400 by
        // 300 would get 150. Both sizes go out as strings.
        const rendition = {
          url: `${world.origin}/media/gifs/${name}.gif`,
          width: String(GIF_WIDTH),
          height: String(Math.round((GIF_WIDTH * height) / width)),
        };
        const images = { fixed_width: rendition, original: rendition };
        return { id: `gif-${name}`, title: name, images };
      }),
    };
  });
}
