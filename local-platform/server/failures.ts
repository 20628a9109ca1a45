import type { FastifyInstance } from 'fastify';

import { Refusal } from './refusal';

/** Every failure answers with a `message`, as the app expects it. */
export function answerFailures(app: FastifyInstance) {
  app.setErrorHandler<Error & { statusCode?: number }>((error, _request, reply) => {
    if (error instanceof Refusal) {
      return reply.code(error.status).send({ message: error.message });
    }
    const status = error.statusCode ?? 500;
    // A fault of this server itself must not look like an answer of the platform.
    if (status >= 500) console.error(error);
    return reply.code(status).send({ message: error.message });
  });
}
