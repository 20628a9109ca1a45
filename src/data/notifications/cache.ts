import { patchRecord } from '@/api/query/patchRecord';

import { NOTIFICATIONS_KEY } from './keys';
import type { Notification } from './records';

/** Marks cached notifications read; the badges follow with the platform's answer. Gives the undo. */
export const showAsRead = (communityId: number, isMeant: (notification: Notification) => boolean) =>
  patchRecord<Notification>([[NOTIFICATIONS_KEY, communityId]], isMeant, ({ read_at }) => ({
    read_at: read_at || new Date().toISOString(),
  }));
