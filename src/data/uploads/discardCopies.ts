import { deletePickedCopy } from '@/device/files/files';

/** The phone keeps a copy of each file that was picked until somebody deletes it. */
export function discardCopies(files: readonly { uri: string }[]) {
  // One that can't be deleted takes some room, and does no other harm.
  for (const { uri } of files) deletePickedCopy(uri).catch(() => {});
}
