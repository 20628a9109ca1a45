/*
 * Shows a bookmarked message under its chat room's name, with a body that has passed through
 * joinLines before WrittenCard gets it.
 */
import type { BookmarkedMessage } from '@/data/bookmarks/records';

import { joinLines } from './bodyText';
import { PlaceLine } from './PlaceLine';
import { WrittenCard } from './WrittenCard';

export const BookmarkMessageCard = ({ message }: { message: BookmarkedMessage }) => (
  <>
    <PlaceLine name={message.chat_room_name} space={message.space} />
    <WrittenCard record={message} body={joinLines(message.body)} />
  </>
);
