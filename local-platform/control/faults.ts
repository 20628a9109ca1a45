import { setTimeout as wait } from 'node:timers/promises';

import type { FastifyReply, FastifyRequest } from 'fastify';

import type { Fault } from './types';

/** Lets the first matching fault answer in the route's place; gives whether it did. */
export async function applyFault(request: FastifyRequest, reply: FastifyReply) {
  const { faults } = request.world;
  const fault = faults.find((one) => matches(one, request));
  if (!fault) return false;
  if (fault.times !== undefined && --fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
  if (fault.delay) await wait(fault.delay);
  if (fault.cuts) {
    reply.hijack();
    request.raw.destroy();
    return true;
  }
  if (fault.hangs) {
    reply.hijack();
    return true;
  }
  if (fault.status === undefined && fault.body === undefined) return false;
  reply.code(fault.status ?? 200).header('Content-Type', 'application/json');
  await reply.send(typeof fault.body === 'string' ? fault.body : JSON.stringify(fault.body ?? {}));
  return true;
}

const matches = ({ method, path }: Fault, request: FastifyRequest) =>
  (!method || method === request.method) && request.url.includes(path);
