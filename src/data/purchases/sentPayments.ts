import { getStorageData, setStorageData } from '@/api/storage';

const KEY = 'sent-payments';

/** By then it has come in or never will, and the member has heard from their bank. */
const FORGOTTEN_AFTER_MS = 24 * 3_600_000;

/**
 * When the member has sent a payment for something, until it is known to have come in. The device keeps
 * a copy: a bank's own app comes to the front for the confirmation, and the system may end this one.
 */
let payments: Promise<Map<string, number>> | undefined;

const readPayments = () =>
  (payments ??= getStorageData<[string, number][]>(KEY).then(
    (left) => new Map(left?.filter(([, time]) => Date.now() - time < FORGOTTEN_AFTER_MS)),
    () => new Map(),
  ));

/** A sale goes by several names, as its checkout may be opened from the thing for sale or by a link. */
export async function hasSentPayment(names: string[]) {
  const noted = await readPayments();
  return names.some((name) => Date.now() - (noted.get(name) ?? 0) < FORGOTTEN_AFTER_MS);
}

export async function notePayment(names: string[], isOpen: boolean) {
  const noted = await readPayments();
  for (const name of names) {
    if (isOpen) noted.set(name, Date.now());
    else noted.delete(name);
  }
  setStorageData(KEY, [...noted]).catch(() => {});
}
