import { atom } from 'jotai';

import type { Tab } from '@/components/tabBars/TabBar';

/** The tab of Messages that the member chose last; it outlives the screen. */
export const messagesTabAtom = atom<Tab>({ key: 'inbox', name: 'Inbox' });
