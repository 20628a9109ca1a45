/*
 * Checks that a sentence follows the given structure, falls back to the usual order and marks the
 * emphasised pieces.
 */
import type { Notification } from '@/data/notifications/records';

import { getNotificationTexts } from './getNotificationTexts';

const notification = { actor_name: 'Ben', display_action: 'liked', notifiable_title: 'Old files' };

/**
 * Emphasised pieces are put in capitals, so one string shows words, order and weight together:
 * 'Ben' becomes 'BEN'.
 */
const say = (fields: object) =>
  getNotificationTexts({ ...notification, ...fields } as Notification)
    .map(({ text, type }) => (type === 'subhead' ? text : text.toUpperCase()))
    .join(' ');

test.each([
  [
    'words among the fields',
    ['actor_name', 'toString', 'notifiable_title'],
    'BEN toString OLD FILES',
  ],
  ['another order', ['notifiable_title', 'display_action'], 'OLD FILES liked'],
  ['no order', [], 'BEN liked OLD FILES'],
  ['an absent order', null, 'BEN liked OLD FILES'],
])('%s', (_name, notification_text_structure, sentence) =>
  expect(say({ notification_text_structure })).toBe(sentence),
);

// The empty piece is still joined, hence the two spaces.
test('a missing piece leaves its place empty', () =>
  expect(say({ display_action: null })).toBe('BEN  OLD FILES'));
