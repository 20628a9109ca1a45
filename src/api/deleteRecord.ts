import { t } from '@/i18n/translate';

import { ask } from './ask';
import { fetchRequest } from './fetchRequest';
import { hasId, type IsAnswer } from './isAnswer';
import { NotFoundError, RefusedError } from './RefusedError';

type Deletion = { success?: boolean; message?: string };

/** For what is always answered with whether it was deleted. */
export const tellsSuccess: IsAnswer<Deletion> = ({ success }) => success !== undefined;

/** Idempotent: what is gone already counts as deleted. */
export async function deleteRecord(url: string, isAnswer?: IsAnswer<Deletion>): Promise<void> {
  try {
    const answer = await fetchRequest<Deletion>(url, { method: 'DELETE', isAnswer }, true);
    // The platform may refuse with a status of 200, too.
    if (answer.success === false) {
      throw new RefusedError(answer.message || t('errors.requestFailed'));
    }
  } catch (error) {
    if (!(error instanceof NotFoundError)) throw error;
  }
}

/** Whether the platform says that it doesn't have the record any more. */
export const isGone = (url: string) =>
  ask(url, hasId).then(
    () => false,
    (error: unknown) => error instanceof NotFoundError,
  );
