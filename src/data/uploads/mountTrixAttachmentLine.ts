/** Stands for an uploaded file in the markup of a post from the native form. */
export const mountTrixAttachmentLine = (sgid: string) => `{trix-attachment-sgid:${sgid}}`;
