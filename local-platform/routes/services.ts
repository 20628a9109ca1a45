import type { FastifyInstance } from 'fastify';

import { scenes } from '../media/pictures';
import { ANALYTICS_KEY, GIF_KEY } from '../server/buildSettings';
import { Refusal } from '../server/refusal';

/** The analytics endpoint and the GIF service: neither belongs to the REST API. */
export function serviceRoutes(app: FastifyInstance) {
  app.post('/analytics/track_events', async ({ world, headers, body }) => {
    if (headers['x-api-key'] !== ANALYTICS_KEY) throw new Refusal(401, 'Unknown key.');
    world.received.events.push(body as Record<string, unknown>);
    return {};
  });

  app.get<{ Querystring: Record<string, string> }>('/v1/gifs/:kind', async (request) => {
    const { api_key: key, q = '', limit = '25' } = request.query;
    if (key !== GIF_KEY) throw new Refusal(401, 'Unknown key.');
    const matching = scenes.filter(({ name }) => name.includes(q.trim().toLowerCase()));
    const url = (name: string) => `${request.world.origin}/media/photos/${name}.webp`;
    return {
      data: matching.slice(0, Number(limit)).map(({ name, width, height }) => ({
        id: `gif-${name}`,
        title: name,
        images: {
          original: { url: url(name), width: String(width), height: String(height) },
          fixed_width: {
            url: url(`${name}-small`),
            width: '200',
            height: String(Math.round((200 * height) / width)),
          },
        },
      })),
    };
  });
}
