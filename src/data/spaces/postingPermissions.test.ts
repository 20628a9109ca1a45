/*
 * Checks the three posting rules side by side on the same records, then the filter built on the
 * first of them. The expected values stand in the order any post, text post, image post.
 */
import {
  canPostOn,
  canPostOnBasicSpace,
  canPostOnImageSpace,
  getSpacesUserCanPost,
} from './postingPermissions';
import type { Space } from './records';

const space = (fields: Partial<Space>) => fields as Space;

// The third row has an image space with `post_type` basic: the kind of post decides, not the type
// of the space. The last row shows that `can_create_post` does not replace membership.
test.each([
  ['a text space', { post_type: 'basic', is_member: true }, [true, true, false]],
  ['an image space', { post_type: 'image', is_member: true }, [true, false, true]],
  [
    'an image space that takes text posts',
    { post_type: 'basic', space_type: 'image', is_member: true },
    [true, true, false],
  ],
  ['events', { post_type: 'event', is_member: true }, [false, false, false]],
  ['no kind of post', { is_member: true }, [false, false, false]],
  [
    'posting switched off',
    { post_type: 'image', is_member: true, is_post_disabled: true },
    [false, false, false],
  ],
  [
    'an administrator who has not joined',
    { post_type: 'basic', policies: { can_create_post: true } },
    [false, false, false],
  ],
] as const)('%s', (_, fields, expected) => {
  const record = space(fields);
  expect([canPostOn, canPostOnBasicSpace, canPostOnImageSpace].map((can) => can(record))).toEqual(
    expected,
  );
});

test('the spaces that take posts keep their order', () => {
  // The ids equal the positions 0 to 4, so image at 1 and basic at 3 remain.
  const spaces = ['event', 'image', null, 'basic', 'course'].map((post_type, id) =>
    space({ id, post_type, is_member: true }),
  );
  expect(getSpacesUserCanPost(spaces)).toEqual([spaces[1], spaces[3]]);
});
