/*
 * Lets tests prepare, inspect and disturb the world that their request is opened in. A typed table
 * holds one handler per control name, and the loop at the end mounts each as a POST route. For
 * every request the call is opened first, then the handler gets its world and body, and what it
 * returns is the answer.
 */
import type { FastifyInstance } from 'fastify';

import { signIn } from '../routes/session';
import { openCall } from '../server/api';
import { buildSettingsOf } from '../server/buildSettings';
import { broadcast } from '../server/cable';
import { found, invalid } from '../server/refusal';
import type { Worlds } from '../server/worlds';
import { personByEmail } from '../world/lookup';
import type { Control } from './types';

type Routes = {
  [Name in keyof Control]: (
    call: ReturnType<typeof openCall>,
    input: Control[Name]['input'],
  ) => Control[Name]['answer'];
};

/** What tests may do to their world, each as POST /control/<name> with a JSON body. */
export function controlRoutes(app: FastifyInstance, worlds: Worlds) {
  const routes: Routes = {
    'sign-in': ({ world }, { email }) => {
      const person = found(personByEmail(world, email));
      return { token: signIn(person), userId: person.id };
    },
    code: ({ world }, { email }) => {
      // Takes the first match and passes over mail without a code, so the mailbox has to hold its
      // newest mail first.
      const mail = world.mailbox.find((one) => one.to === email && one.code);
      if (!mail?.code) throw invalid(`No code was sent to ${email}.`);
      return { code: mail.code };
    },
    fail: ({ world }, fault) => {
      // Goes to the end of the list: an older fault that matches the same request is met first.
      world.faults.push(fault);
      return {};
    },
    'build-settings': ({ world }) => buildSettingsOf(world),
    recover: ({ world }) => {
      world.faults.length = 0;
      return {};
    },
    received: ({ world }) => world.received,
    'forget-received': ({ world }) => {
      Object.assign(world.received, { requests: [], events: [], frames: [] });
      return {};
    },
    push: ({ world }, { channel, to, roomUuid, message }) => {
      let count = 0;
      broadcast(
        world,
        (one) =>
          one.channel === channel &&
          (!to || one.member.email === to) &&
          (!roomUuid || one.roomUuid === roomUuid),
        () => {
          count += 1;
          return message;
        },
      );
      return { count };
    },
    'cut-sockets': ({ world }) => {
      // Copied to a list first, so that sockets leaving the set while they close disturb neither
      // the loop nor the count.
      const sockets = [...world.connections].map(({ socket }) => socket);
      for (const socket of sockets) socket.terminate();
      return { count: sockets.length };
    },
    close: ({ world }) => {
      worlds.forget(world);
      return {};
    },
  };
  for (const [name, answer] of Object.entries(routes)) {
    app.post(`/control/${name}`, async (request) => {
      const call = openCall(request);
      // Object.entries loses the link between a name and its types, so one route's types stand in
      // for all; the body's shape is not checked here.
      return (answer as Routes['push'])(call, call.body as Control['push']['input']);
    });
  }
}
