import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';

export const SENT_PAYMENTS_KEY = 'sent-payments';

/** By then it has come in or never will, and the member has heard from their bank. */
const FORGOTTEN_AFTER_MS = 24 * 3_600_000;

export type Checkout = {
  /** Tells an open page from all others, also from those of former runs. */
  id: string;
  buyerId: number | undefined;
  /** What it sells goes by several names, as it may be opened from the thing for sale or by a link. */
  sale: string[];
};

type Payment = Checkout & { time: number };

const isRecent = ({ time }: Payment) => Date.now() - time < FORGOTTEN_AFTER_MS;

/**
 * Payments stay here once they have come in: a platform may open the space only some time after. The
 * device keeps a copy, since a bank's own app comes to the front for the confirmation, and the system
 * may end this one. Undefined until the copy has been read.
 */
const paymentsAtom = atom<Payment[]>();
const store = getDefaultStore();

async function readPayments() {
  const left = await getStorageData<Payment[]>(SENT_PAYMENTS_KEY).catch(() => null);
  // Whatever this run has noted is newer.
  store.set(paymentsAtom, (payments) => payments ?? left ?? []);
}

export async function hasRecentPayment() {
  await readPayments();
  return Boolean(store.get(paymentsAtom)?.some(isRecent));
}

/** Whether the latest payment for the same came from another page. Undefined until that is known. */
export function useIsPaidElsewhere({ id, buyerId, sale }: Checkout) {
  useEffect(() => void readPayments(), []);
  const payments = useAtomValue(paymentsAtom);
  if (!payments) return undefined;
  const isSame = (payment: Payment) =>
    payment.buyerId === buyerId && payment.sale.some((name) => sale.includes(name));
  const latest = payments.filter(isRecent).findLast(isSame);
  return latest !== undefined && latest.id !== id;
}

export function notePayment(checkout: Checkout) {
  const payments = [...(store.get(paymentsAtom) ?? []), { ...checkout, time: Date.now() }];
  store.set(paymentsAtom, payments);
  setStorageData(SENT_PAYMENTS_KEY, payments.filter(isRecent)).catch(() => {});
}
