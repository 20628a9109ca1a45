import { replaceEqualDeep } from '@tanstack/react-query';

import type { ChatCardProps } from './ChatCard';
import { isPinned } from './shownMessage';

/**
 * Lists draw their rows with new functions again and again, and with records fetched anew: a card is
 * drawn again only for what can be seen on it.
 */
export function isSameCard(before: ChatCardProps, after: ChatCardProps): boolean {
  const { chatMessage, chatDetails, ...others } = after;
  return (
    isEqual(before.chatMessage, chatMessage) &&
    isPinned(before.chatMessage, before.chatDetails) === isPinned(chatMessage, chatDetails) &&
    Object.entries(others).every(([name, value]) => {
      const former = before[name as keyof ChatCardProps];
      return former === value || (typeof former === 'function' && typeof value === 'function');
    })
  );
}

const isEqual = (a: unknown, b: unknown) => a === b || replaceEqualDeep(a, b) === a;
