type WithSignedId = { sgid?: string | null; signed_id?: string | null };

/** The uploaded file that a signed id in a page or configuration refers to. */
export function getInlineAttachmentData<T extends object>(
  id: string | null | undefined,
  attachments: readonly T[] | null | undefined,
): T | null {
  if (!id) return null;
  return (
    attachments?.find(({ sgid, signed_id }: WithSignedId) => sgid === id || signed_id === id) ??
    null
  );
}
