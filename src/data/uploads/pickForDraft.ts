import { getStorageData, setStorageData } from '@/api/storage';
import { type PickedMedia, pickMedia, takeLostMedia } from '@/device/filePicker/filePicker';

const KEY = 'draft-that-waits-for-media';

/** Not awaited: a browser opens its file dialog only right after a tap. */
const note = (draftKey: string | null) => void setStorageData(KEY, draftKey).catch(() => {});

/** Stores the draft's key while media are picked, as the system may end the app meanwhile. */
export function pickForDraft(draftKey: string): Promise<PickedMedia[]> {
  note(draftKey);
  return pickMedia().finally(() => note(null));
}

/** Gives, after such an end of the app, what was picked for the draft. */
export async function takePickedForDraft(draftKey: string): Promise<PickedMedia[]> {
  if ((await getStorageData(KEY)) !== draftKey) return [];
  note(null);
  return takeLostMedia();
}
