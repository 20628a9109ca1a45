import { mapRouteToPath } from './mapRouteToPath';

test.each([
  ['SingleCommentScreen', { postId: 7, commentId: '8' }, '/post/7/comment/8'],
  ['ChatRoomDetailsScreen', { chatRoom: { uuid: 'u' } }, '/chat/u/details'],
  ['ChatRoomScreen', { chatId: 3 }, '/chat/'],
  ['MessageLinking', { chatRoomUuid: 'u', messageId: 5 }, '/chat/u/message/5'],
  ['MessageLinking', { chatRoomUuid: 'u' }, '/chat/u'],
  ['LikedByScreen', { contentType: 'post', contentId: '4' }, '/post/4/likes'],
  ['LikedByScreen', { contentType: 'post', contentId: 0 }, '/likes'],
  ['MembersDirectory', undefined, '/members'],
  ['PaywallScreen', { url: 'https://a.b/c?token=secret&price_id=1' }, 'https://a.b/c?price_id=1'],
  ['PaywallScreen', { url: 'https://a.b/c?price_id=1&token=secret' }, 'https://a.b/c?price_id=1'],
  ['PaywallScreen', { url: 'https://a.b/c?token=secret#top' }, 'https://a.b/c#top'],
  ['CTAWebviewScreen', { url: 'https://a.b/c?token=secret&token=secret' }, 'https://a.b/c'],
  ['PaywallScreen', { id: 'x' }, undefined],
  ['LiveStreamWebViewScreen', { liveName: 'x' }, '/live'],
  ['Authentication', undefined, ''],
  ['', undefined, ''],
])('%s with %j', (name, params, path) => expect(mapRouteToPath({ name, params })).toBe(path));
