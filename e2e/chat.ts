import type { Browser } from '@playwright/test';

import type { WorldClient } from '../local-platform/control/client';
import { ANA } from './app';
import { delayWebViews, usualDelay } from './webViewDelay';

export const BEN = 'ben@kovalo.example';

type Room = {
  unread_messages_count: number;
  uuid: string;
  other_participants_preview: { name: string }[];
  chat_room_name: string;
};

async function listRooms(world: WorldClient, email: string, communityId = 1) {
  const path = `/v3/community/${communityId}/messages?page=1&per_page=20`;
  return (await world.as<{ records: Room[] }>(email, 'GET', path)).records;
}

/** The id of the room that stands first in Ana's list. */
export const findFirstRoom = async (world: WorldClient, communityId?: number) =>
  (await listRooms(world, ANA, communityId))[0]!.uuid;

/** The room "Back office", which Ana and Ben share. */
export async function findRoom(world: WorldClient, name = 'Back office'): Promise<Room> {
  const rooms = await listRooms(world, BEN);
  return rooms.find((one) => one.chat_room_name === name)!;
}

/** Of Ana's messages in "Back office". */
export async function countUnread(world: WorldClient) {
  const rooms = await listRooms(world, ANA);
  return rooms.find((one) => one.chat_room_name === 'Back office')!.unread_messages_count;
}

/** Ben writes into "Back office", or into another room. Gives the message's path. */
export async function writeToAna(world: WorldClient, text: string, roomName?: string) {
  const room = await findRoom(world, roomName);
  const messages = `/v3/community/1/messages/${room.uuid}/chat_room_messages`;
  const { id } = await world.as<{ id: number }>(BEN, 'POST', messages, {
    rich_text_body: {
      body: { type: 'doc', content: [{ type: 'paragraph', content: [{ type: 'text', text }] }] },
    },
  });
  return `${messages}/${id}`;
}

/** A window of a member's own on the list of chats. */
export async function openMessages(
  browser: Browser,
  world: WorldClient,
  email: string,
  webViewDelay = usualDelay,
) {
  const context = await browser.newContext();
  await delayWebViews(context, webViewDelay);
  const { token } = await world.control('sign-in', { email });
  await context.addInitScript((stored) => {
    if (window === window.top) window.localStorage.setItem('secure:auth-token', stored);
  }, JSON.stringify(token));
  const page = await context.newPage();
  await page.goto(world.origin);
  await page.getByRole('tab', { name: 'Messages' }).click();
  return page;
}
