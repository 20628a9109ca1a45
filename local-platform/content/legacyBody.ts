/*
 * Turns the markup of a new post into a stored body and its plain text. Markers that name a user
 * or an upload are replaced by numbered ones, which point into the list of attachments; the plain
 * text is then made from those.
 */
import type { TrixAttachment, TrixBody } from '../../src/data/richText/records';
import { replaceHtmlEntities } from '../../src/richText/document/legacyText';
import { found } from '../server/refusal';
import type { CommunityState, World } from '../world/types';

const MARKER = /\{trix-attachment-(?:type:mention-id:(\d+)|sgid:([^}]+))\}/g;

/** Puts a record in the place of each member and each upload that the markup of a new post names. */
export function readLegacyMarkup(world: World, community: CommunityState, markup: string) {
  const members = [...community.members.values()];
  const attachments: TrixAttachment[] = [];
  // `push` returns the new length, so one less is the index: the first attachment becomes number
  // 0.
  const place = (attachment: TrixAttachment) =>
    `{trix-attachment-${attachments.push(attachment) - 1}}`;

  const html = markup.replace(MARKER, (_marker, userId?: string, sgid = '') => {
    if (!userId) return place({ ...found(world.attachments.get(sgid)), type: 'file' });
    const { id, name } = found(members.find((member) => String(member.userId) === userId));
    return place({ type: 'mention', name, public_profile_url: `http://${community.host}/u/${id}` });
  });

  const plainText = html
    .replace(/\{trix-attachment-(\d+)\}/g, (_marker, index: number) => {
      const attachment = attachments[index];
      return attachment?.type === 'mention' ? `@${attachment.name}` : '';
    })
    .replace(/<br \/>/g, '\n')
    .replace(/<[^>]+>/g, ' ')
    .trim();
  const legacyBody: TrixBody = { html, attachments_array: attachments };
  return { legacyBody, plainText: replaceHtmlEntities(plainText) };
}
