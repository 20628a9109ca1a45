import { useEffect, useEffectEvent, useRef } from 'react';

import { useMarkAgentChatAsReadApi } from '@/data/agents/mutations';

/** An answer changes many times while it is written. */
const SETTLED_AFTER_MS = 500;

/** The chat counts as read once it is opened, and again after each answer that comes meanwhile. */
export function useAgentChatReadMark(chatId: number, messages: object | undefined) {
  const { markAgentChatAsRead } = useMarkAgentChatAsReadApi();
  const hasNews = useRef(false);

  const mark = useEffectEvent(() => {
    if (!hasNews.current) return;
    hasNews.current = false;
    markAgentChatAsRead({ chatId }).catch(() => {});
  });
  useEffect(() => {
    hasNews.current = Boolean(messages);
    const timer = setTimeout(mark, SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [messages]);
  useEffect(() => () => mark(), []);
}
