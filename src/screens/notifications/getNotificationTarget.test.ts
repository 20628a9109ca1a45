/*
 * Checks where each kind of notification leads. One table pairs notification fields with the
 * expected screen and parameters, a single test covers the web page for unknown types, and a last
 * table holds notifications that lead nowhere. Requests are mocked, so the space lookup gets a
 * fixed answer and no network is needed.
 */
import { fetchRequest } from '@/api/fetchRequest';
import type { Notification } from '@/data/notifications/records';

import { getNotificationTarget } from './getNotificationTarget';

jest.mock('@/api/fetchRequest');

/**
 * Fills in what the cases don't care about and lets their fields override it. The cast allows
 * partial notifications, and '1' is the community id that the post cases expect back.
 */
const open = (fields: object) =>
  getNotificationTarget({ id: 1, read_at: null, ...fields } as Notification, '1');

/**
 * The last two parts of the path, 'general' and 'welcome-post', are the slugs that the poll case
 * expects.
 */
const url = 'https://makers.kovalo.example/c/general/welcome-post';
/**
 * The post and space of a comment or a report, spread into the record itself rather than beside
 * it.
 */
const place = { post_id: 3, space_id: 2 };
/**
 * Here the space stands on the notification, not in its record. The private room case sets it to
 * null after the spread, so the later value wins.
 */
const room = { notifiable_type: 'ChatRoomMessage', space_id: 2 };

// Each row holds a name, the fields, the screen and the parameters; the name fills the %s of the
// test title.
test.each<[string, object, string, object]>([
  [
    'a post, its space named beside it',
    { notifiable_type: 'Post', notifiable: { id: 3 }, space_id: 2 },
    'PostDetailsScreen',
    { postId: 3, spaceId: 2, communityId: '1' },
  ],
  [
    'a comment',
    { notifiable_type: 'Comment', notifiable: { id: 7, ...place } },
    'SingleCommentScreen',
    { commentId: 7, postId: 3, spaceId: 2 },
  ],
  [
    'a reply beneath its comment',
    { notifiable_type: 'Comment', notifiable: { id: 7, parent_comment_id: 5, ...place } },
    'SingleCommentScreen',
    { commentId: 5, replyIdToScroll: 7, postId: 3, spaceId: 2 },
  ],
  [
    'a reported post',
    { notifiable_type: 'FlaggedContent', notifiable: { id: 9, ...place } },
    'PostDetailsScreen',
    { postId: 3, spaceId: 2, communityId: '1' },
  ],
  [
    'a reported reply',
    {
      notifiable_type: 'FlaggedContent',
      notifiable: { id: 9, comment_id: 7, parent_comment_id: 5, ...place },
    },
    'SingleCommentScreen',
    { commentId: 5, replyIdToScroll: 7, postId: 3, spaceId: 2 },
  ],
  [
    'a live room',
    { notifiable_type: 'LiveStreams::Room', action_web_url: url },
    'LiveStreamWebViewScreen',
    { url },
  ],
  [
    'a lesson through its course',
    { notifiable_type: 'Courses::Lesson', space_id: 12, notifiable: { id: 4 } },
    'CourseScreen',
    { courseId: 12 },
  ],
  [
    'a space that the member was added to',
    { notifiable_type: 'SpaceMember', notifiable: { space_id: 12 } },
    'ChatSpaceScreen',
    { spaceId: 12 },
  ],
  [
    'a message of a lesson',
    { ...room, notifiable: { lesson_id: 4 } },
    'CourseLesson',
    { courseId: 2, lessonId: 4, shouldDefaultToComments: true },
  ],
  [
    'a reply in the chat of a space',
    { ...room, notifiable: { parent_message_id: 8 } },
    'ChatSpaceScreen',
    { spaceId: 2, parentMessageId: 8 },
  ],
  [
    'a poll',
    { notifiable_type: 'Poll', notifiable: { community_id: 1 }, action_web_url: url },
    'PollLinking',
    { communityId: 1, spaceSlug: 'general', postSlug: 'welcome-post' },
  ],
  [
    'a member',
    { notifiable_type: 'Contact', notifiable: { id: 5 } },
    'MemberScreen',
    { memberId: '5' },
  ],
  [
    'a chat with an agent',
    { notifiable_type: 'CommunityInbox::Message', notifiable: { chat_id: 6 } },
    'ChatRoomScreen',
    { chatId: 6 },
  ],
])('%s', async (_name, fields, screen, params) => {
  // Describes a chat space with id 12, the one in the SpaceMember case, which therefore expects
  // the chat screen. It is set before the call because the lookup runs within it.
  jest.mocked(fetchRequest).mockResolvedValue({ id: 12, space_type: 'chat' });
  // toEqual ignores properties that are undefined, so the plain comment case passes without naming
  // replyIdToScroll.
  expect(await open(fields)).toEqual({ screen, params });
});

// A type without a case of its own gives just the address, with no screen beside it.
test('an unknown type leads to its page in the web, whatever else there may be', async () => {
  expect(await open({ notifiable_type: 'Badge', action_web_url: url })).toEqual({ url });
});

// Each row lacks one thing that its type needs, or has an address that isn't a web page. In the
// first, a space id of 0 counts as none, and there is no other space to fall back to.
test.each([
  ['a post of no space', { notifiable_type: 'Post', notifiable: { id: 3, space_id: 0 } }],
  ['a comment of no post', { notifiable_type: 'Comment', notifiable: { id: 7, space_id: 2 } }],
  ['a member without id', { notifiable_type: 'Contact' }],
  ['a poll without address', { notifiable_type: 'Poll', notifiable: { community_id: 1 } }],
  ['a poll without record', { notifiable_type: 'Poll', notifiable: null, action_web_url: url }],
  ['a message of a private room', { ...room, space_id: null, notifiable: { id: 8 } }],
  ['a live room without address', { notifiable_type: 'Live::Room', action_web_url: null }],
  // oxlint-disable-next-line no-script-url
  ['an address that is a script', { notifiable_type: 'Badge', action_web_url: 'javascript:1' }],
  ['an address of another app', { notifiable_type: 'Badge', action_web_url: 'intent://x' }],
])('%s leads nowhere', async (_name, fields) => expect(await open(fields)).toBeUndefined());
