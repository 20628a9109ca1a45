import type { TrixAttachment, TrixBody } from '@/data/richText/records';

import { convertAttachmentObjectToComponent } from './attachmentHtml';
import { renderHtmlForFile } from './mediaHtml';

const PLACEHOLDER = /{(trix-attachment-)[-a-z0-9]*}/;

/** The HTML around the placeholders, with a marker text at every second place for a placeholder. */
export const splitHtmlFromTrixAttachments = (
  record: { body?: TrixBody | null } | null | undefined,
  html = record?.body?.html,
): string[] => (typeof html === 'string' && html ? html.split(PLACEHOLDER) : []);

/** Attachments go to the placeholders in their order, whatever a placeholder's own text says. */
export const matchHtmlElementsArrayToTrixAttachments = (
  attachments: TrixBody['attachments_array'],
  sequence: string[],
): (string | TrixAttachment | undefined)[] =>
  sequence.map((piece, index) => {
    if (index % 2 === 0) return piece;
    const attachment = Array.isArray(attachments) ? attachments[(index - 1) / 2] : undefined;
    return typeof attachment === 'object' && attachment ? attachment : undefined;
  });

/** A file of a kind that has no tag of its own, such as a plain text, still has to be found. */
const writePlainFile = (entry: string | TrixAttachment | undefined) =>
  typeof entry === 'object' && entry.type === 'file' ? renderHtmlForFile(entry) : '';

/** A whole legacy body as display HTML. */
export const convertTrixBodyToHtml = (body: TrixBody | null | undefined): string =>
  matchHtmlElementsArrayToTrixAttachments(
    body?.attachments_array,
    splitHtmlFromTrixAttachments({ body }),
  )
    .map((piece) => convertAttachmentObjectToComponent(piece) ?? writePlainFile(piece))
    .join('');
