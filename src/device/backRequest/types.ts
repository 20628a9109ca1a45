/**
 * Hears of the system's wish to go back, before the screens do, for as long as the component lives.
 * `onBack` says whether it took the wish for itself.
 */
export type UseBackRequest = (onBack: () => boolean) => void;
