import { AUTH_TOKEN_STORAGE_KEY, getStorageData, setStorageData } from '@/api/storage';

const OWNER_KEY = 'device-owner';

/** These values come from the sign-in that has just happened, not from the former member. */
const NEW_KEYS = [AUTH_TOKEN_STORAGE_KEY, 'is_first_login'];

/**
 * When the platform ends a session, drafts stay on the device for the member to come back to. When
 * somebody else signs in, everything is deleted and the app starts anew: this promise never settles
 * then.
 */
export async function claimDevice(userId: number) {
  // An entry that can't be read must not keep the member out for good.
  const ownerId = await getStorageData<unknown>(OWNER_KEY).catch(() => null);
  if (ownerId === userId) return;
  if (typeof ownerId !== 'number') {
    await setStorageData(OWNER_KEY, userId);
    return;
  }
  const { forgetMember } = await import('./forgetMember');
  await forgetMember(NEW_KEYS);
  await new Promise(() => {});
}
