import type { Theme } from '@/components/theme/theme';
import type { Attachment, RichTextBody, SgidObject } from '@/data/richText/records';

/** What the nodes of a document are drawn from besides their own text. */
export interface BodyReferences {
  /** Uploaded files by their signed id. */
  files: ReadonlyMap<string, Attachment>;
  /** The sgids of the body's polls. */
  polls: ReadonlySet<string>;
  /** Members, items and embeds by their sgid. */
  objects: ReadonlyMap<string, SgidObject>;
  /** Code blocks carry its colours. */
  theme: Theme;
}

export const readReferences = (body: RichTextBody, theme: Theme): BodyReferences => {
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
  return { files, polls, objects, theme };
};
