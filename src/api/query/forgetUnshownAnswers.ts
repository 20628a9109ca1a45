import { queryClient } from './queryClient';

/**
 * An answer that a screen has failed on would fail it again. Nothing that is open shows it any more,
 * so the next try asks the platform for another.
 */
export const forgetUnshownAnswers = () =>
  queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
