import type { Attachment, RichTextBody, SgidObject } from './records';

/** What the nodes of a document point to, ready to be looked up once for each node. */
export interface BodyReferences {
  /** Uploaded files by their signed id. */
  files: ReadonlyMap<string, Attachment>;
  /** The sgids of the body's polls. */
  polls: ReadonlySet<string>;
  /** Members, items and embeds by their sgid. */
  objects: ReadonlyMap<string, SgidObject>;
}

export const readReferences = (body: RichTextBody): BodyReferences => {
  const files = new Map<string, Attachment>();
  const polls = new Set<string>();
  const attachments = Array.isArray(body.inline_attachments) ? body.inline_attachments : [];
  for (const attachment of attachments) {
    if (attachment?.type === 'poll') {
      polls.add(attachment.sgid);
    } else if (attachment?.signed_id && !files.has(attachment.signed_id)) {
      files.set(attachment.signed_id, attachment);
    }
  }
  const objects = new Map<string, SgidObject>();
  for (const [sgid, object] of Object.entries(body.sgids_to_object_map ?? {})) {
    if (object) objects.set(sgid, object);
  }
  return { files, polls, objects };
};
