import { getStorageData, setStorageData } from '@/api/storage';
import { type PickedMedia, pickMedia, takeLostMedia } from '@/device/filePicker/filePicker';

const KEY = 'draft-that-waits-for-media';

/** Nobody waits for it: a browser opens its dialog only right after a tap. */
const note = (draftKey: string | null) => void setStorageData(KEY, draftKey).catch(() => {});

/** The system may end the app while the member looks for a photo; the next run then needs the draft's key. */
export function pickForDraft(draftKey: string): Promise<PickedMedia[]> {
  note(draftKey);
  return pickMedia().finally(() => note(null));
}

/** Gives what was picked for the draft when the app ended. */
export async function takePickedForDraft(draftKey: string): Promise<PickedMedia[]> {
  if ((await getStorageData(KEY)) !== draftKey) return [];
  note(null);
  return takeLostMedia();
}
