/*
 * Wraps a document in the envelope that the app reads, and turns documents into plain text. One
 * walk over the nodes collects the files, polls and named records, and gives nodes a fallback text
 * where their record has a name. The plain text is made after that walk, because mentions have no
 * text of their own and rely on the fallback.
 */
import type {
  Attachment,
  InlineAttachment,
  RichTextBody,
  SgidObject,
  SgidObjectMap,
  TipTapDoc,
  TipTapNode,
} from '../../src/data/richText/records';
import type { CommunityState, World } from '../world/types';
import { embeds } from './embeds';

/**
 * Signed ids that name a record inside a document: its kind, a hyphen and its id. The real ones
 * tell nothing; these are easier to read in a test.
 */
export const sgidOf = (kind: 'member' | 'post' | 'lesson' | 'space' | 'poll', id: number) =>
  `${kind}-${id}`;

/** Makes the envelope around a document, with everything that its nodes point to. */
export function richBody(
  world: World,
  community: CommunityState,
  document: TipTapDoc,
  attachments: Attachment[] = [],
): RichTextBody {
  const inline: InlineAttachment[] = [];
  const objects: SgidObjectMap = {};
  // Copies the nodes instead of changing them, and fills `inline` and `objects` on the way. A
  // parent is handled before its children, so the files are listed in document order.
  const describe = (node: TipTapNode): TipTapNode => {
    const { signed_id: signedId, sgid } = node.attrs ?? {};
    const file = signedId ? world.attachments.get(signedId) : undefined;
    if (file) inline.push({ type: 'file', ...file });
    if (sgid && node.type === 'poll') inline.push({ type: 'poll', sgid });
    // A poll goes into the inline attachments instead of the map. An id that leads to no record
    // leaves its node without an entry and without a fallback text.
    const object = sgid && node.type !== 'poll' ? resolveSgid(world, community, sgid) : undefined;
    if (sgid && object) objects[sgid] = object;
    const prefix = node.type === 'mention' ? '@' : '';
    return {
      ...node,
      ...(node.content && { content: node.content.map(describe) }),
      ...(object?.name && { kovalo_ios_fallback_text: `${prefix}${object.name}` }),
    };
  };
  const body: TipTapDoc = { type: 'doc', content: document.content.map(describe) };
  return {
    body,
    attachments,
    inline_attachments: inline,
    sgids_to_object_map: objects,
    kovalo_ios_fallback_text: plainTextOf(body),
    community_members: [],
  };
}

function resolveSgid(
  world: World,
  community: CommunityState,
  sgid: string,
): SgidObject | undefined {
  // Splits at the first hyphen only: "member-12" gives "member" and "12", and a key may contain
  // further hyphens.
  const [kind, key = ''] = sgid.split(/-(.*)/);
  const id = Number(key);
  const web = `http://${community.host}`;
  if (kind === 'member') {
    const member = community.members.get(id);
    return member && { name: member.name, public_profile_url: `${web}/u/${id}` };
  }
  if (kind === 'post') {
    const post = community.posts.find((one) => one.id === id);
    const space = community.spaces.find((one) => one.id === post?.spaceId);
    return post && { name: post.displayTitle, url: `${web}/c/${space?.slug}/${post.slug}` };
  }
  if (kind === 'lesson') {
    const lesson = community.lessons.find((one) => one.id === id);
    const space = community.spaces.find((one) => one.id === lesson?.spaceId);
    const path = `sections/${lesson?.sectionId}/lessons/${id}`;
    return lesson && { name: lesson.name, url: `${web}/c/${space?.slug}/${path}` };
  }
  if (kind === 'space') {
    const space = community.spaces.find((one) => one.id === id);
    return space && { name: space.name, url: `${web}/c/${space.slug}` };
  }
  // Embeds are found by the key itself, not by a number. Any other kind gives undefined.
  return kind === 'embed' ? embeds(world)[key] : undefined;
}

/** The records of uploads, named by either of their ids. */
export const attachmentsOf = (world: World, ids: string[]): Attachment[] =>
  ids.flatMap((id) => world.attachments.get(id) ?? []);

/**
 * Node types that end a line in the plain text.
 */
const blocks = new Set(['paragraph', 'heading', 'blockquote', 'listItem', 'codeBlock']);

/** The text of a document, a line for each block. */
export function plainTextOf(node: { content?: TipTapNode[] | null }): string {
  const text = (one: TipTapNode): string => {
    if (one.type === 'hardBreak') return '\n';
    // A node's own text goes first, then that of its children; the fallback counts only when both
    // are empty.
    const own = one.text ?? (one.content ? one.content.map(text).join('') : '');
    const shown = own || one.kovalo_ios_fallback_text || '';
    // Nested blocks end the line once: a list item around the paragraph "Ash" finds the line break
    // already there and adds none.
    return blocks.has(one.type) && !shown.endsWith('\n') ? `${shown}\n` : shown;
  };
  return (node.content ?? []).map(text).join('').trim();
}
