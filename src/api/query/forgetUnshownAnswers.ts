import { queryClient } from './queryClient';

/**
 * Removes the cached answers that no open screen shows. When a screen crashes while it draws an
 * answer, its next try then asks the platform instead of crashing on the same answer again.
 */
export const forgetUnshownAnswers = () =>
  queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
