/*
 * Serves the app's live events over websockets. An upgrade request is checked for path and person,
 * then becomes a connection held by its world. Frames from the client add subscriptions to that
 * connection or pass on typing, and broadcast walks the world's connections to reach the matching
 * subscriptions. A subscription keeps its community and member, so that later events need no new
 * lookup. The function returned by serveCable ends the pings and the open sockets.
 */
import type { IncomingMessage, Server } from 'node:http';

import { WebSocketServer, type WebSocket } from 'ws';

import { takeFault } from '../control/faults';
import { memberOf } from '../world/lookup';
import type { CommunityState, Member, World } from '../world/types';
import { personOfToken } from './api';
import type { Worlds } from './worlds';

/** One websocket of the app with the channels it subscribed to. */
export type Connection = {
  userId: number;
  socket: WebSocket;
  subscriptions: Subscription[];
};

export type Subscription = {
  /** Comes back byte for byte in every frame of the subscription. */
  identifier: string;
  channel: string;
  roomUuid?: string;
  community: CommunityState;
  member: Member;
};

export type CableEvent = { event: string; [field: string]: unknown };

const PING_EVERY = 10_000;

export function serveCable(server: Server, worlds: Worlds) {
  // With noServer the library attaches to no server by itself, which leaves the upgrade handler
  // below to decide before any handshake.
  const sockets = new WebSocketServer({ noServer: true });

  server.on('upgrade', (request, socket, head) => {
    // A client may hang up at any time; a failure that nobody hears would end the server.
    socket.on('error', () => {});
    const url = new URL(request.url ?? '/', 'http://localhost');
    const world = worlds.of(request.headers.host ?? '');
    const person = personOfToken(world, authorizationOf(request, url));
    if (url.pathname !== '/cable' || !person) {
      // An upgrade has no response object, so the refusal is written to the raw socket as HTTP
      // text.
      socket.end('HTTP/1.1 401 Unauthorized\r\nConnection: close\r\n\r\n');
      return;
    }
    // Comes after the check above, so a refused request doesn't ask for a fault. The client sees
    // the line drop without an HTTP answer.
    if (takeFault(world, request)) {
      socket.destroy();
      return;
    }
    sockets.handleUpgrade(request, socket, head, (opened) => {
      const connection: Connection = { userId: person.id, socket: opened, subscriptions: [] };
      // Broadcasts reach the socket from here on. The close handler takes it out again, whichever
      // side ended it.
      world.connections.add(connection);
      opened.on('error', () => {});
      opened.on('close', () => world.connections.delete(connection));
      opened.on('message', (data) => receive(world, connection, String(data)));
      opened.send(JSON.stringify({ type: 'welcome' }));
    });
  });

  const pings = setInterval(() => {
    const ping = JSON.stringify({ type: 'ping', message: Math.round(Date.now() / 1000) });
    for (const socket of sockets.clients) socket.send(ping);
  }, PING_EVERY);
  // The timer alone doesn't keep the process running.
  pings.unref();

  return () => {
    clearInterval(pings);
    for (const socket of sockets.clients) socket.terminate();
  };
}

/** A browser cannot set headers on a websocket: there the token stands in the address. */
function authorizationOf(request: IncomingMessage, url: URL) {
  const token = url.searchParams.get('token');
  // The header wins over the address. A token of "12_abc" becomes "Token 12_abc", the form that
  // personOfToken reads.
  return request.headers.authorization ?? (token ? `Token ${token}` : undefined);
}

type Frame = { command?: string; identifier?: string; data?: string };

function receive(world: World, connection: Connection, text: string) {
  // Recorded before parsing, so that malformed frames show up in the record as well.
  world.received.frames.push({ path: '/cable', userId: connection.userId, text });
  const frame = parse<Frame>(text);
  if (!frame?.identifier) return;
  if (frame.command === 'subscribe') subscribe(world, connection, frame.identifier);
  if (frame.command === 'message') {
    // Identifiers are compared as text: the same fields in another order or spacing find no
    // subscription, and the frame has no effect.
    const from = connection.subscriptions.find((one) => one.identifier === frame.identifier);
    const typing = parse<{ action?: string; parent_message_id?: number }>(frame.data ?? '');
    if (from?.roomUuid && typing?.action) sendTyping(world, from, typing);
  }
}

function subscribe(world: World, connection: Connection, identifier: string) {
  const asked = parse<{ channel?: string; chat_room_uuid?: string; community_member_id?: number }>(
    identifier,
  );
  // The identifier is itself JSON inside a string, for example
  // {"channel":"X","community_member_id":20003}. Text that doesn't parse is answered with a
  // rejection, like a room that the person isn't in.
  const subscription = asked && find(world, connection.userId, asked);
  if (subscription) {
    const channel = asked.channel ?? '';
    connection.subscriptions.push({ identifier, channel, ...subscription });
  }
  const type = subscription ? 'confirm_subscription' : 'reject_subscription';
  connection.socket.send(JSON.stringify({ identifier, type }));
}

/** A room takes its participants, every other channel only the member whom it names. */
function find(
  world: World,
  userId: number,
  asked: { chat_room_uuid?: string; community_member_id?: number },
): Pick<Subscription, 'community' | 'member' | 'roomUuid'> | null {
  for (const community of world.communities) {
    const member = memberOf(community, userId);
    const roomUuid = asked.chat_room_uuid;
    const room = community.rooms.find(({ uuid }) => uuid === roomUuid);
    const agentChat = community.agentChats.find(({ uuid }) => uuid === roomUuid);
    // The membership is looked up per community, since the same person has a different member id
    // in each. A match by room comes before one by member id.
    if (member && (room?.participants.has(member.id) || agentChat?.memberId === member.id)) {
      return { community, member, roomUuid };
    }
    if (member && member.id === asked.community_member_id) return { community, member };
  }
  return null;
}

function sendTyping(
  world: World,
  from: Subscription,
  typing: { action?: string; parent_message_id?: number },
) {
  // Skipping the sender's member id also spares that member's other connections. An action other
  // than "typing" goes out as "stopTyping".
  broadcast(
    world,
    (to) => to.roomUuid === from.roomUuid && to.member.id !== from.member.id,
    () => ({
      event: typing.action === 'typing' ? 'typing' : 'stopTyping',
      chat_room_participant_name: from.member.name,
      parent_message_id: typing.parent_message_id ?? null,
    }),
  );
}

/** Sends an event to every matching subscription, drawn for the member who receives it. */
export function broadcast(
  world: World,
  matches: (subscription: Subscription) => boolean,
  draw: (subscription: Subscription) => CableEvent,
) {
  for (const { socket, subscriptions } of world.connections) {
    // A socket with two matching subscriptions gets two frames, each under its own identifier and
    // with its own drawn message.
    for (const subscription of subscriptions.filter(matches)) {
      socket.send(
        JSON.stringify({ identifier: subscription.identifier, message: draw(subscription) }),
      );
    }
  }
}

/**
 * The type is a mere cast: valid JSON of another shape passes, so callers check the fields they
 * use.
 */
function parse<T>(text: string): T | null {
  try {
    return JSON.parse(text) as T;
  } catch {
    return null;
  }
}
