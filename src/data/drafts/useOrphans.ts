import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useEffectEvent } from 'react';

import { ask } from '@/api/ask';
import { hasId } from '@/api/isAnswer';
import { NotFoundError } from '@/api/RefusedError';

import { hasWords } from './changes';
import { getDraftKey } from './places';
import { getDraft, readDraft } from './store';

type Options = {
  /** The address of the comment, or message, with this id. */
  getUrl: (id: number) => string;
  /** Moves the reply that is written to it. */
  keep: (id: number) => unknown;
};

/**
 * Below a post or in a room, replies may be half written to a comment or message that was deleted
 * meanwhile: no screen leads to them any more.
 */
export function useOrphans(place: string, { getUrl, keep }: Options) {
  const look = useEffectEvent(async () => {
    const start = getDraftKey(`${place}-`);
    const keys = await AsyncStorage.getAllKeys();
    for (const key of keys.filter((one) => one.startsWith(start))) {
      const id = Number(key.slice(start.length));
      await readDraft(`${place}-${id}`);
      const draft = getDraft(`${place}-${id}`);
      if (!draft || !hasWords(draft)) continue;
      const error = await ask(getUrl(id), hasId).catch((reason: unknown) => reason);
      if (error instanceof NotFoundError) await keep(id);
    }
  });
  useEffect(() => {
    if (place) look().catch(() => {});
  }, [place]);
}
