import { ask } from './ask';
import { fetchRequest } from './fetchRequest';
import { hasId } from './isAnswer';
import { NotFoundError } from './RefusedError';

/** `success: false` with a status of 200 is a refusal, too. */
type Deletion = { success?: boolean; message?: string };

/** Idempotent: what is gone already, as after a lost answer, counts as deleted. */
export async function deleteRecord(url: string): Promise<Deletion> {
  try {
    return await fetchRequest<Deletion>(url, { method: 'DELETE' }, true);
  } catch (error) {
    if (error instanceof NotFoundError) return { success: true };
    throw error;
  }
}

/** Whether the platform says that it doesn't have the record any more. */
export const isGone = (url: string) =>
  ask(url, hasId).then(
    () => false,
    (error: unknown) => error instanceof NotFoundError,
  );
