import type { FastifyInstance } from 'fastify';

/**
 * The app talks to the hosts of several communities, and with live reload it is served from
 * another port. Only pages of this machine may read the answers.
 */
export function allowOtherOrigins(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    const { origin } = request.headers;
    if (!origin || !/^http:\/\/([^/]+\.)?localhost(:\d+)?$/.test(origin)) return;
    reply.headers({
      'Access-Control-Allow-Origin': origin,
      'Access-Control-Allow-Credentials': 'true',
      // A phone reads all headers of an answer.
      'Access-Control-Expose-Headers': 'Date',
      Vary: 'Origin',
    });
    if (request.method !== 'OPTIONS') return;
    await reply
      .headers({
        'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
        'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '',
        'Access-Control-Max-Age': '600',
      })
      .code(204)
      .send();
  });
}
