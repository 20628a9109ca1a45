import { AUTH_TOKEN_STORAGE_KEY, getStorageData, setStorageData } from '@/api/storage';
import { noteTokenOwner } from '@/api/tokenOwner';

const OWNER_KEY = 'device-owner';

/** Kept, because the new sign-in has just written them. */
const NEW_KEYS = [AUTH_TOKEN_STORAGE_KEY, 'is_first_login'];

/**
 * Checks who has signed in. When a session ends, its drafts stay on the device for the same member
 * to come back to. When somebody else signs in, everything is deleted and the app restarts: the
 * promise then never settles, so that nothing goes on before that.
 */
export async function claimDevice(userId: number) {
  // An entry that can't be read must not keep the member out for good.
  const ownerId = await getStorageData<unknown>(OWNER_KEY).catch(() => null);
  if (ownerId === null) await setStorageData(OWNER_KEY, userId);
  else if (String(ownerId) !== String(userId)) await startAnew();
  noteTokenOwner(true);
}

async function startAnew() {
  const { forgetMember } = await import('./forgetMember');
  await forgetMember(NEW_KEYS);
  await new Promise(() => {});
}
