/*
 * Checks the address functions by their finished text and by how a URL parser reads it back. The
 * first table pins defaults, optional parts and the order of parameters; the later tests send
 * awkward text through the query and the path. Expected paths are put behind `BaseUrls.apiUrl`, so
 * the table doesn't depend on the origin in use.
 */
import BaseUrls from '@/config/baseUrls';

import { getChatRoomMessages, getMessageReactionsUrl } from './chat';
import { getEventAttendeesUrl } from './events';
import { getCustomScreenUrl, getHomeUrl } from './home';
import { getMembersUrl } from './members';
import { getFlaggedContentsUrl } from './moderation';
import { getUpdateNotificationPreferences } from './notifications';
import { getPostsUrl } from './posts';
import { getAdvancedSearchUrl, getMentionsGroupUrl, searchUrl } from './search';
import { getSearchGifsUrl } from './services';
import { getDeepLinkUrlResolutionsUrl } from './session';
import { getSpaceBySlugUrl, getSpaceSearchUrl } from './spaces';

const communityId = 1;
/**
 * Has no message id, so the row that uses it expects an empty `id=` at the end.
 */
const chat = { communityId, chatRoomUuid: 'u' };
const advancedSearch = { communityId, page: 1, query: 'q', type: 'posts' };

// Strings are compared whole, so order counts: the second posts row passes its arguments in
// another order and still expects page, per_page, past_events, topics, sort. In the third row
// false, 0 and an empty text count as not given, whereas `only_joined=false` and `enabled=false`
// further down are written.
test.each([
  [getPostsUrl({ communityId, spaceId: 2 }), '/v1/community/1/spaces/2/posts?page=1&per_page=10'],
  [
    getPostsUrl({
      sort: 'latest',
      activeTopicId: 7,
      hasPastEvents: true,
      pageParam: 3,
      spaceId: 2,
      communityId,
    }),
    '/v1/community/1/spaces/2/posts?page=3&per_page=10&past_events=true&topics=7&sort=latest',
  ],
  [
    getPostsUrl({ communityId, spaceId: 2, hasPastEvents: false, activeTopicId: 0, sort: '' }),
    '/v1/community/1/spaces/2/posts?page=1&per_page=10',
  ],
  [getHomeUrl({ communityId }), '/v1/community/1/home?page=1'],
  [
    getSpaceSearchUrl({ communityId, pageParam: 1, spaceType: 'course' }),
    '/v3/communities/1/search/spaces?page=1&space_type=course&sort=directory&per_page=30&only_joined=false',
  ],
  [getFlaggedContentsUrl({ communityId }), '/v3/community/1/flagged_contents?'],
  [
    getFlaggedContentsUrl({ communityId, commentId: 9 }),
    '/v3/community/1/flagged_contents?comment_id=9',
  ],
  [
    getEventAttendeesUrl({ communityId, eventId: 4, role: 'participant' }),
    '/v1/community/1/events/4/event_attendees?per_page=20&page=1&role=participant',
  ],
  [getCustomScreenUrl({ screenId: 5 }), '/v3/branded_mobile_apps/pages/home_tabs/5'],
  [
    getMembersUrl({ communityId, pageParam: 2, searchText: 'ann' }),
    '/v3/communities/1/community_members?per_page=20&page=2&search_text=ann',
  ],
  [
    getAdvancedSearchUrl({
      ...advancedSearch,
      order: 'latest',
      filters: '&filters[a]=1&filters[b]=2',
    }),
    '/v3/community/1/advanced_search?page=1&per_page=20&query=q&type=posts&order=latest&filters[a]=1&filters[b]=2',
  ],
  [
    getMentionsGroupUrl({ communityId, spaceId: '', query: 'a', shouldShowSpaceMentions: true }),
    '/v3/community/1/advanced_search?page=1&per_page=10&space_id=&query=a&type=mentions&mention_scope=group_chat',
  ],
  [
    getChatRoomMessages(chat),
    '/v3/community/1/messages/u/chat_room_messages?previous_per_page=30&next_per_page=30&id=',
  ],
  [
    getUpdateNotificationPreferences({ communityId, medium: 'email', enabled: false, type: 'x' }),
    '/v3/community/1/notification_preferences/email?enabled=false&type=x',
  ],
])('writes defaults and optional parts: %s', (address, path) => {
  expect(address).toBe(BaseUrls.apiUrl + path);
});

/**
 * Written raw, `&` would start a parameter named b, `#` a fragment, `+` would be read as a space
 * and `%20` would be decoded to one.
 */
const hostileText = 'a&b=c ?d#e/f+g%20é👍';

test.each([
  ['search_text', searchUrl({ communityId, searchText: hostileText, page: 1 })],
  ['url', getDeepLinkUrlResolutionsUrl({ url: hostileText })],
  ['q', getSearchGifsUrl({ apiKey: 'k', query: hostileText })],
  [
    'emoji',
    getMessageReactionsUrl({ communityId, messageId: 1, emoji: hostileText, pageParam: 1 }),
  ],
])('hands a text over whole as %s', (name, address) => {
  // The second argument is a base for an address without an origin; an absolute address ignores
  // it. The parser decodes once, so equal text means that it was encoded exactly once.
  const { searchParams, hash } = new URL(address, 'https://gifs.example');
  expect(searchParams.get(name)).toBe(hostileText);
  expect(searchParams.has('b')).toBe(false);
  expect(hash).toBe('');
});

test('keeps a slug from a link inside its own segment', () => {
  // The parser resolves dot segments, so an unescaped `../` would already shorten the path here.
  const spacePath = (spaceSlug: string) => new URL(getSpaceBySlugUrl({ communityId, spaceSlug }));
  const { pathname, search } = spacePath('../../2/spaces?x=1');
  // An escaped slash stays escaped in `pathname`, so the split leaves the slug in one piece.
  expect(pathname.split('/').slice(-2)).toEqual([
    'spaces',
    encodeURIComponent('../../2/spaces?x=1'),
  ]);
  expect(search).toBe('');
  // `encodeURIComponent` leaves dots alone, and the parser would resolve such a segment away, so
  // the address function itself has to throw.
  expect(() => spacePath('..')).toThrow();
  expect(() => spacePath('.')).toThrow();
});

test('takes a text that ends in half an emoji', () => {
  // The text has five UTF-16 units, two of them for the emoji, so a cut at 4 leaves half of it.
  // `encodeURIComponent` throws on such a half; here it has to arrive as the replacement
  // character.
  const address = searchUrl({ communityId, searchText: 'hi 👍'.slice(0, 4), page: 1 });
  expect(new URL(address).searchParams.get('search_text')).toBe('hi \uFFFD');
});
