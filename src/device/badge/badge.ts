import { setBadgeCountAsync } from 'expo-notifications';

/** Sets the number on the app's icon; 0 takes it away. */
export const setAppBadge = (count: number): Promise<unknown> => setBadgeCountAsync(count);
