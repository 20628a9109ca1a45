import { setTimeout as wait } from 'node:timers/promises';

import type { FastifyReply, FastifyRequest } from 'fastify';

import type { World } from '../world/types';
import type { Fault } from './types';

/** Lets the first matching fault answer in the route's place; gives whether it did. */
export async function applyFault(request: FastifyRequest, reply: FastifyReply) {
  const fault = takeFault(request.world, request);
  if (!fault) return false;
  if (fault.delay) await wait(fault.delay);
  if (fault.losesAnswer) {
    request.isAnswerLost = true;
    return false;
  }
  if (fault.cuts) {
    reply.hijack();
    // A request that has come in whole no longer closes its line.
    request.raw.socket.destroy();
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

/** Puts a gateway's page in the place of an answer that a fault has lost. */
export async function loseAnswer(
  { isAnswerLost }: FastifyRequest,
  reply: FastifyReply,
  answer: unknown,
) {
  if (!isAnswerLost) return answer;
  reply.code(504).type('text/html');
  return '<h1>Gateway Time-out</h1>';
}

type Asked = { method?: string; url?: string };

/** The first fault that matches the request, which counts as met. */
export function takeFault({ faults }: World, { method, url = '' }: Asked): Fault | undefined {
  const fault = faults.find(
    (one) => (!one.method || one.method === method) && url.includes(one.path),
  );
  if (fault?.times !== undefined && --fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
  return fault;
}
