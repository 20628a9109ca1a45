import { AUTH_TOKEN_STORAGE_KEY, getStorageData, setStorageData } from '@/api/storage';

const OWNER_KEY = 'device-owner';

/** Written by the sign-in that has just happened, so not the former member's. */
const NEW_KEYS = [AUTH_TOKEN_STORAGE_KEY, 'is_first_login'];

/**
 * When the platform ends a session, drafts stay on the device for the member to come back to. When
 * somebody else comes, all of it goes: this then never ends, for the app starts anew.
 */
export async function claimDevice(userId: number) {
  const ownerId = await getStorageData<number>(OWNER_KEY);
  if (ownerId === userId) return;
  if (ownerId === null) {
    await setStorageData(OWNER_KEY, userId);
    return;
  }
  const { forgetMember } = await import('./forgetMember');
  await forgetMember(NEW_KEYS);
  await new Promise(() => {});
}
