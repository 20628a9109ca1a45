import { useEffect, useEffectEvent } from 'react';

import { ask } from '@/api/ask';
import { hasId } from '@/api/isAnswer';
import { NotFoundError } from '@/api/RefusedError';

import { listPlaces } from './listPlaces';
import { getDraft, readDraft } from './store';
import { hasWords } from './written';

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
    const start = `${place}-`;
    for (const reply of await listPlaces(start)) {
      const id = Number(reply.slice(start.length));
      await readDraft(reply);
      const draft = getDraft(reply);
      if (!draft || !hasWords(draft)) continue;
      const error = await ask(getUrl(id), hasId).catch((reason: unknown) => reason);
      if (error instanceof NotFoundError) await keep(id);
    }
  });
  useEffect(() => {
    if (place) look().catch(() => {});
  }, [place]);
}
