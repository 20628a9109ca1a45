import { atom } from 'jotai';

import type { Tab } from '@/components/tabBars/TabBar';

/** The tab that the member chose last when starting a chat; that of Messages is another. */
export const newChatTabAtom = atom<Tab>({ key: 'inbox', name: 'Inbox' });
