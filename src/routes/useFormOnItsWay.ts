import { useNavigation } from '@react-navigation/native';
import {
  matchMutation,
  type MutationCacheNotifyEvent,
  type MutationKey,
  useIsMutating,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { AppNavigation } from './routes';
import { whenInFront } from './whenInFront';

/**
 * Whether a form is being sent; `leave` is called once the platform has it. Both are known by the
 * mutation's key and not by the screen that sent it, because members leave a form on a slow line
 * and open it again.
 */
export function useFormOnItsWay<Answer>(
  mutationKey: MutationKey,
  leave: (answer: Answer) => void,
): boolean {
  const navigation = useNavigation<AppNavigation>();
  const mutations = useQueryClient().getMutationCache();
  const hear = useEffectEvent((event: MutationCacheNotifyEvent) => {
    if (event.type !== 'updated' || event.action.type !== 'success') return;
    const answer: Answer = event.action.data;
    if (matchMutation({ mutationKey }, event.mutation))
      whenInFront(navigation, () => leave(answer));
  });
  useEffect(() => mutations.subscribe((event) => hear(event)), [mutations]);
  return useIsMutating({ mutationKey }) > 0;
}
