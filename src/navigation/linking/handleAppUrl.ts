import { removeQueryParamsFromUrl } from '@/config/addresses/urlParts';

import { addLinkBreadcrumb } from './breadcrumb';

type IncomingLink = { communitySlug: string; url: string };

/** Pages that find their community by themselves; an invitation needs its query. */
const unchanged = ['/join?invitation_token=', '/live/', '//join/?', '/checkout'];

/**
 * Turns the address of a page of the web application into one of the paths that screens answer
 * to. Undefined when there is no screen for it.
 */
export function handleAppUrl({ communitySlug, url }: IncomingLink): string | undefined {
  if (url.includes('/messages')) return handleMessagesUrl({ communitySlug, url });

  const anchored = url.includes('/c/') && handleChatAndCommentUrls({ communitySlug, url });
  if (anchored) return anchored;

  if (!unchanged.some((part) => url.includes(part))) {
    // Headings of a page have anchors too; no screen knows them.
    const [page] = removeQueryParamsFromUrl(url).split('#', 1);
    return `${page}/${communitySlug}`;
  }

  const type = url.includes('/join') ? 'Join' : url.includes('/live/') ? 'Live' : 'Checkout';
  addLinkBreadcrumb(`[OTHER] Processing special URL | Type: ${type} | URL: ${url}`);
  return url;
}

/** A message in a chat space, or a comment on a post: the anchor says which. */
export function handleChatAndCommentUrls({ communitySlug, url }: IncomingLink): string | undefined {
  const [base = '', messageId] = removeQueryParamsFromUrl(url).split('#message_');
  const [page = '', commentId] = base.split('#comment_wrapper_');
  const origin = `Original: ${page} | Community: ${communitySlug}`;

  if (messageId) {
    addLinkBreadcrumb(`[CHAT] Processing chat URL | ${origin} | Message ID: ${messageId}`);
    return `${withSegment(page.replace('/c/', '/chat/'), messageId)}/${communitySlug}`;
  }
  if (commentId) {
    addLinkBreadcrumb(`[COMMENT] Processing comment URL | ${origin} | Comment ID: ${commentId}`);
    return `${withSegment(page.replace('/c/', '/comment/'), commentId)}/${communitySlug}`;
  }
  return undefined;
}

const withSegment = (page: string, segment: string) =>
  page.endsWith('/') ? page + segment : `${page}/${segment}`;

/** Rooms are found without their community. A room alone, without a message, has no path. */
export function handleMessagesUrl({ communitySlug, url }: IncomingLink): string | undefined {
  const threadMessageId = new URL(url).searchParams.get('message_id');
  const [page = '', messageId] = url.split('#message_');
  const [origin, roomUuid] = removeQueryParamsFromUrl(page).split('/messages/');

  addLinkBreadcrumb(
    `[MESSAGE] Processing message URL | Original: ${url} | Community: ${communitySlug}` +
      ` | Room: ${roomUuid} | Message: ${messageId} | Thread: ${threadMessageId ?? 'none'}`,
  );
  const room = `${origin}/messages/${roomUuid}`;
  if (threadMessageId) return `${room}/${threadMessageId}/${messageId ?? 'none'}`;
  return messageId ? `${room}/${messageId}` : undefined;
}
