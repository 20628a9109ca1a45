import { useNavigation } from '@react-navigation/native';
import {
  matchMutation,
  type MutationCacheNotifyEvent,
  type MutationKey,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { AppNavigation } from './routes';
import { whenInFront } from './whenInFront';

/**
 * Leaves a form once the platform has it. The request is known by the mutation's key and not by the
 * screen that sent it, because members leave a form on a slow line and open it again.
 */
export function useAfterSending<Answer>(
  mutationKey: MutationKey,
  leave: (answer: Answer) => void,
): void {
  const navigation = useNavigation<AppNavigation>();
  const mutations = useQueryClient().getMutationCache();
  const hear = useEffectEvent((event: MutationCacheNotifyEvent) => {
    if (event.type !== 'updated' || event.action.type !== 'success') return;
    const answer: Answer = event.action.data;
    if (matchMutation({ mutationKey }, event.mutation))
      whenInFront(navigation, () => leave(answer));
  });
  useEffect(() => mutations.subscribe((event) => hear(event)), [mutations]);
}
