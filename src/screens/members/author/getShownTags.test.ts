/*
 * Pins down which tags stand beside an author's name, and in which order. The table covers an
 * ordinary screen: the role comes first, admin outranks moderator, and without a list of tags even
 * the role is withheld. The last test covers the stricter rule of the member directory.
 */
import type { CommunityMemberTag } from '@/data/session/records';

import { getShownTags } from './getShownTags';

const tag = (name: string, other: Partial<CommunityMemberTag> = {}): CommunityMemberTag => ({
  id: 7,
  name,
  is_public: true,
  display_format: 'label',
  ...other,
});
/**
 * Early names no places and so shows on ordinary screens, but not in the directory, which asks for
 * an explicit yes.
 */
const [early, hidden, directory] = [
  tag('Early'),
  tag('Hidden', { is_public: false }),
  tag('Directory', { display_locations: { post_bio: false, member_directory: true } }),
];
/**
 * Leaves `post_bio` undefined, which counts as allowed; only false hides a tag.
 */
const both = tag('Both', { display_locations: { member_directory: true } });

test.each([
  ['an admin without tags', { roles: ['admin'], member_tags: [] }, ['Admin']],
  ['both roles', { roles: ['moderator', 'admin'], member_tags: [early] }, ['Admin', 'Early']],
  ['a moderator', { roles: ['moderator'], member_tags: [hidden] }, ['Moderator']],
  ['no list of tags', { roles: ['admin'] }, []],
  ['a null in its place', { roles: ['admin'], member_tags: null }, []],
  ['tags for other places', { member_tags: [directory, early, both] }, ['Early', 'Both']],
])('tags beside the name of an author with %s', (_, author, names) => {
  const shown = getShownTags(author as Parameters<typeof getShownTags>[0], 'PostDetailsScreen');
  expect(shown.map(({ name }) => name)).toEqual(names);
});

test('the member directory shows the tags that are meant for it', () => {
  // Directory is dropped here as well, because its `post_bio: false` applies on each screen.
  const shown = getShownTags({ member_tags: [directory, early, both] }, 'MembersDirectory');
  expect(shown).toEqual([both]);
});
