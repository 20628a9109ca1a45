import { hasAction, isAvailableAsync, requestReview } from 'expo-store-review';

/** Browsers and devices without a store can't. */
export const canRequestStoreReview = async () => (await isAvailableAsync()) && (await hasAction());

/** The store decides whether the member gets to see anything. */
export const requestStoreReview = requestReview;
