import { replaceEqualDeep } from '@tanstack/react-query';

import type { ChatCardProps } from './ChatCard';
import { isPinned } from './shownMessage';

/**
 * Compares the props of memoised cards by what can be seen: lists pass new functions, and refetched
 * records, again and again.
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
