let isKnown = true;

/**
 * Right after a sign-in nobody knows yet whose token the device has. Until then no change leaves:
 * what has waited since a former session, such as a second message, may be another member's.
 */
export const noteTokenOwner = (isKnownNow: boolean) => {
  isKnown = isKnownNow;
};

export const isTokenOwnerKnown = () => isKnown;
