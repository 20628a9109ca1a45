/*
 * Sends addresses of web pages through `handleAppUrl` and the result through `getLinkTarget`, so
 * the two are checked as one chain: an address becomes a path that carries the community's slug,
 * and the path becomes a screen with params. Live, checkout and invitation addresses pass the
 * first step unchanged, because the second still needs their host or token. Some tests hand a link
 * straight to `getLinkTarget`, to show what it accepts without the first step. The last groups
 * hold the limits: a query must not become a param, and another site's address must open nothing.
 */
import { rememberPageOfLink } from '@/data/links/linkedCommunity';

import { getLinkTarget } from './getLinkTarget';
import { handleAppUrl } from './handleAppUrl';

// `prefixes.ts` reads the domain once, while it loads, so the mock has to be in place before that.
// Jest lifts this call above the imports, which is why the factory fetches the defaults with
// `requireActual` instead of using an import.
jest.mock('@/device/buildSettings/buildSettings', () => {
  const { defaultBuildSettings } = jest.requireActual('@/device/buildSettings/defaults');
  return { buildSettings: { ...defaultBuildSettings, webDomain: 'b.example' } };
});

const host = 'https://acme.b.example';
const room = '7c9e6679-7425-40de-944b-e07fc1f90ae7';

// Each row gives the page, the rewritten path, the screen, and the params without `communitySlug`.
// A trailing slash stays, so "/c/general/" becomes "/c/general//acme" and still has to match. The
// number of slugs decides about an anchor: "#message_7" counts after one slug,
// "#comment_wrapper_42" after two, and a lesson with its five parts loses its anchor. In
// "/c/lounge?x=1#message_7" the anchor goes together with the query before it; a room's address is
// split at the anchor first, so there both `message_id=5` and "#message_8" survive.
test.each([
  ['/c/general', '/c/general/acme', 'SpaceLinking', { spaceSlug: 'general' }],
  ['/c/general/', '/c/general//acme', 'SpaceLinking', { spaceSlug: 'general' }],
  [
    '/c/general/hello?utm=x',
    '/c/general/hello/acme',
    'PostLinking',
    { spaceSlug: 'general', postSlug: 'hello' },
  ],
  [
    '/c/general/hello#comment_wrapper_42',
    '/comment/general/hello/42/acme',
    'PostCommentLinking',
    { spaceSlug: 'general', postSlug: 'hello', commentId: '42' },
  ],
  [
    '/c/lounge#message_7',
    '/chat/lounge/7/acme',
    'ChatSpaceLinking',
    { spaceSlug: 'lounge', messageId: '7' },
  ],
  ['/c/lounge?x=1#message_7', '/c/lounge/acme', 'SpaceLinking', { spaceSlug: 'lounge' }],
  [
    '/c/general/hello#a-heading',
    '/c/general/hello/acme',
    'PostLinking',
    { spaceSlug: 'general', postSlug: 'hello' },
  ],
  [
    '/c/course-a/sections/3',
    '/c/course-a/sections/3/acme',
    'CourseSectionLinking',
    { spaceSlug: 'course-a', sectionId: '3' },
  ],
  [
    '/c/course-a/sections/3/lessons/9',
    '/c/course-a/sections/3/lessons/9/acme',
    'LessonLinking',
    { spaceSlug: 'course-a', sectionId: '3', lessonId: '9' },
  ],
  [
    '/c/course-a/sections/3/lessons/9#message_5',
    '/c/course-a/sections/3/lessons/9/acme',
    'LessonLinking',
    { spaceSlug: 'course-a', sectionId: '3', lessonId: '9' },
  ],
  // Slugs may read like the names of other pages.
  [
    '/c/live/hello-world',
    '/c/live/hello-world/acme',
    'PostLinking',
    { spaceSlug: 'live', postSlug: 'hello-world' },
  ],
  [
    '/c/checkout-help/how-to',
    '/c/checkout-help/how-to/acme',
    'PostLinking',
    { spaceSlug: 'checkout-help', postSlug: 'how-to' },
  ],
  [
    '/c/workbench/messages-from-mars#comment_wrapper_1',
    '/comment/workbench/messages-from-mars/1/acme',
    'PostCommentLinking',
    { spaceSlug: 'workbench', postSlug: 'messages-from-mars', commentId: '1' },
  ],
  ['/u/55', '/u/55/acme', 'ProfileLinking', { memberId: '55' }],
  ['/home/', '/home//acme', 'HomeScreenLinking', {}],
  [
    `/messages/${room}#message_8`,
    `/messages/${room}/8/acme`,
    'MessageLinking',
    { chatRoomUuid: room, messageId: '8' },
  ],
  [
    `/messages/${room}?message_id=5#message_8`,
    `/messages/${room}/5/8/acme`,
    'ThreadMessageLinking',
    { chatRoomUuid: room, messageId: '5', threadId: '8' },
  ],
])('%s opens a screen of the community', (page, path, screen, params) => {
  const link = handleAppUrl({ url: host + page, communitySlug: 'acme' });
  // Compares the whole address, so a segment in the wrong place shows here even if some screen's
  // pattern would still match it.
  expect(link).toBe(host + path);
  expect(getLinkTarget(link!)).toEqual({ screen, params: { ...params, communitySlug: 'acme' } });
});

// The token is decoded on the way, from "T%2F1" to "T/1". The last row has a slash before its
// query, which on a web host isn't taken for an invitation: the query is dropped, the slug is
// added, and "/join//acme" matches no screen's pattern.
test.each([
  [
    '/join?invitation_token=T%2F1',
    'InvitationLinking',
    { invitation_token: 'T/1', communitySlug: 'acme' },
  ],
  ['/live/42', 'LiveStreamWebViewScreen', { url: `${host}/live/42` }],
  ['/checkout/abc?price_id=7', 'PaywallScreen', { url: `${host}/checkout/abc?price_id=7` }],
  ['/join/?invitation_token=T', 'NotFound', { path: '/join//acme', host: 'acme.b.example' }],
])('%s opens a screen without a community', (page, screen, params) => {
  const link = handleAppUrl({ url: host + page, communitySlug: 'acme' });
  expect(getLinkTarget(link!)).toEqual({ screen, params });
});

test('a room without a message opens nothing', () => {
  const url = `${host}/messages/${room}`;
  // With neither `message_id` nor "#message_" there is no segment to put behind the room.
  expect(handleAppUrl({ url, communitySlug: 'acme' })).toBeUndefined();
});

test('links of the own scheme reach the same screens', () => {
  // Here the page's first segment stands where a web address has its host.
  const url = 'kovalo://c/general/hello';
  expect(getLinkTarget(handleAppUrl({ url, communitySlug: 'acme' })!)).toEqual({
    screen: 'PostLinking',
    params: { spaceSlug: 'general', postSlug: 'hello', communitySlug: 'acme' },
  });
  // With the own scheme the slash before the query does count as an invitation. The expected slug
  // is "kovalo", not the "acme" passed in, because `getLinkTarget` takes the slug from the link
  // itself.
  const invitation = 'kovalo://join/?invitation_token=T';
  expect(getLinkTarget(handleAppUrl({ url: invitation, communitySlug: 'acme' })!)).toEqual({
    screen: 'InvitationLinking',
    params: { invitation_token: 'T', communitySlug: 'kovalo' },
  });
  // No page is known for this link, so the url branch is skipped and the params of the path
  // remain.
  expect(getLinkTarget('kovalo://checkout/abc')?.params).toEqual({ id: 'abc' });
  // The platform's own host is no community's either.
  expect(getLinkTarget('https://b.example/checkout/abc')?.params).toEqual({ id: 'abc' });
});

test('a page of a community on its own domain stays the page of that community', () => {
  const pageUrl = 'https://community.acme.org/checkout/abc';
  const link = 'kovalo://checkout/abc';
  // The link is the same as in the test before, but now a page is remembered for it: `url` takes
  // the place of `id`, although the page's host lies outside "b.example".
  rememberPageOfLink({ link, pageUrl, communitySlug: 'guild' });
  expect(getLinkTarget(link)?.params).toEqual({ url: pageUrl });
});

// The queries use the names of real params on purpose. React Navigation merges a query into a
// route's params, so "liveName=x" would replace "42" if `getLinkTarget` didn't cut the query off
// before parsing.
test.each([
  ['kovalo://live/42?url=https://evil.example&liveName=x', { liveName: '42' }],
  ['kovalo://checkout/abc?url=https://evil.example&post=1&id=2', { id: 'abc' }],
  [
    `${host}/messages/${room}/8/acme?chatRoomUuid=auth-token`,
    { chatRoomUuid: room, messageId: '8', communitySlug: 'acme' },
  ],
])('no query of a link becomes a param: %s', (link, params) => {
  expect(getLinkTarget(link)?.params).toEqual(params);
});

// Both paths would match a screen, so only the host can rule them out.
test.each(['https://evil.example/c/general/acme', 'https://b.example.evil.org/live/42'])(
  'the address of another site opens nothing: %s',
  (link) => expect(getLinkTarget(link)).toBeUndefined(),
);
