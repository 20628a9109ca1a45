import type { ComposerAttachment } from './records';

export const getSignedIds = (files: readonly ComposerAttachment[]) =>
  files.flatMap(({ signedId }) => signedId ?? []);
