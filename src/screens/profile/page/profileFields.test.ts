import type { MemberProfileField } from '@/data/members/records';

import { getFieldInfo, getListedFields, getVisibleText } from './profileFields';

const field = (
  field_type: string,
  community_member_profile_field: MemberProfileField['community_member_profile_field'],
  other: Partial<MemberProfileField> = {},
) =>
  ({
    id: 1,
    key: 'craft',
    label: 'Craft',
    field_type,
    community_member_profile_field,
    ...other,
  }) as MemberProfileField;

const choices = (...values: string[]) => ({
  community_member_choices: values.map((value) => ({ profile_field_choice: { value } })),
});

test.each([
  ['textarea', { textarea: 'Long', text: 'Short' }, 'Long'],
  ['checkbox', choices('Wood', 'Clay'), 'Wood, Clay'],
  ['select', choices(), undefined],
  ['select', null, undefined],
  ['number', { text: '7' }, '7'],
])('the value of a field of the type "%s"', (type, filledIn, value) =>
  expect(getFieldInfo(field(type, filledIn))).toBe(value),
);

test('only admins see empty fields, and of the built-in ones the location alone is listed', () => {
  const fields = [
    field('text', { text: 'Lisbon' }, { key: 'location', platform_field: true }),
    field('text', { text: 'Hello' }, { key: 'bio', platform_field: true }),
    field('text', null, { key: 'empty' }),
  ];
  const keysFor = (isAdmin: boolean) => getListedFields(fields, isAdmin).map(({ key }) => key);
  expect(keysFor(false)).toEqual(['location']);
  expect(keysFor(true)).toEqual(['location', 'empty']);
});

test('the community decides which texts show, where it has profile fields', () => {
  const profile = { bio: 'Hello', profile_info: { website: 'https://a.example' } };
  expect(getVisibleText(profile, 'bio')).toBe('Hello');
  const visible = [field('link', null, { key: 'website' })];
  const limited = { ...profile, profile_fields: { visible } };
  expect(getVisibleText(limited, 'bio')).toBeUndefined();
  expect(getVisibleText(limited, 'website')).toBe('https://a.example');
  expect(getVisibleText(limited, 'twitter_url')).toBeUndefined();
});
