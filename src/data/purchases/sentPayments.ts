import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';
import { useUserSession } from '@/data/session/UserSessionContext';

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
 * Payments that a checkout or the app store has reported: a platform may open the space only some time
 * after. The device keeps a copy, since the system may end the app meanwhile. Undefined until the copy
 * has been read.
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

const inStore = (communityId: number) => `app store of ${communityId}`;

/** A purchase in the app store that the platform hasn't confirmed yet. */
export function useStorePurchase(communityId: number) {
  const buyerId = useUserSession().meData?.id;
  useEffect(() => void readPayments(), []);
  const purchase = useAtomValue(paymentsAtom)
    ?.filter(isRecent)
    .findLast((one) => one.buyerId === buyerId && one.sale.includes(inStore(communityId)));
  return {
    transactionId: purchase?.id,
    notePurchase: (id: string) => notePayment({ id, buyerId, sale: [inStore(communityId)] }),
  };
}

export const notePayment = (checkout: Checkout) =>
  keep([...(store.get(paymentsAtom) ?? []), { ...checkout, time: Date.now() }]);

export const forgetPayment = (checkoutId: string) =>
  keep((store.get(paymentsAtom) ?? []).filter(({ id }) => id !== checkoutId));

function keep(payments: Payment[]) {
  store.set(paymentsAtom, payments);
  setStorageData(SENT_PAYMENTS_KEY, payments.filter(isRecent)).catch(() => {});
}
