import apiClient from '@/api/query/apiClient';
import type { QueryKey } from '@/api/query/queryKey';

const PAUSES_MS = [1000, 2000, 3000, 5000, 10_000, 20_000, 40_000, 60_000];

type Bought<T> = {
  /** The entry of what is sold. */
  key: QueryKey;
  isBought: (record: T) => boolean;
};

/**
 * Polls with a backoff, for some minutes, whether something has been bought. On a slow line the
 * payment may still be running when the member leaves the checkout, and the same thing would be
 * offered again.
 */
export async function followPayment<T>({ key, isBought }: Bought<T>) {
  const isAnswered = () => {
    const record = apiClient.getQueryData<T>(key);
    return record !== undefined && isBought(record);
  };
  for (const pause of PAUSES_MS) {
    if (isAnswered()) return true;
    await new Promise((resolve) => setTimeout(resolve, pause));
    await apiClient.refetchQueries(key);
  }
  return isAnswered();
}
