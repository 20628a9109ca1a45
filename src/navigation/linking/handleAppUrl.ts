import { removeQueryParamsFromUrl } from '@/config/addresses/urlParts';
import { getPagePath } from '@/data/links/availablePaths';

import { addLinkBreadcrumb } from './breadcrumb';

type IncomingLink = { communitySlug: string; url: string };

/**
 * Turns the address of a page of the web application into one of the paths that screens answer
 * to. Undefined when there is no screen for it.
 */
export function handleAppUrl({ communitySlug, url }: IncomingLink): string | undefined {
  const path = getPagePath(url);
  if (path.startsWith('/messages/')) return handleMessagesUrl({ communitySlug, url });

  const anchored = path.startsWith('/c/') && handleChatAndCommentUrls({ communitySlug, url });
  if (anchored) return anchored;

  const type = getSpecialType(url, path);
  if (type) {
    addLinkBreadcrumb(`[OTHER] Processing special URL | Type: ${type} | URL: ${url}`);
    return url;
  }
  // Headings of a page have anchors too; no screen knows them.
  const [page] = removeQueryParamsFromUrl(url).split('#', 1);
  return `${page}/${communitySlug}`;
}

/** Pages that need their whole address: an invitation its token, the others their host. */
function getSpecialType(url: string, path: string) {
  const isInvitation =
    path.startsWith('/join?invitation_token=') || /^[^/?#]+\/\/join\/\?/.test(url);
  if (isInvitation) return 'Join';
  if (path.startsWith('/live/')) return 'Live';
  return path.startsWith('/checkout/') ? 'Checkout' : undefined;
}

/**
 * A message in a chat space, or a comment on a post: the anchor says which. Undefined for any other
 * page, such as a lesson, which then opens without its anchor.
 */
export function handleChatAndCommentUrls({ communitySlug, url }: IncomingLink): string | undefined {
  const [base = '', messageId] = removeQueryParamsFromUrl(url).split('#message_');
  const [page = '', commentId] = base.split('#comment_wrapper_');
  const [, ...slugs] = getPagePath(page).split('/').filter(Boolean);
  const origin = `Original: ${page} | Community: ${communitySlug}`;

  if (messageId && slugs.length === 1) {
    addLinkBreadcrumb(`[CHAT] Processing chat URL | ${origin} | Message ID: ${messageId}`);
    return `${withSegment(page.replace('/c/', '/chat/'), messageId)}/${communitySlug}`;
  }
  if (commentId && slugs.length === 2) {
    addLinkBreadcrumb(`[COMMENT] Processing comment URL | ${origin} | Comment ID: ${commentId}`);
    return `${withSegment(page.replace('/c/', '/comment/'), commentId)}/${communitySlug}`;
  }
  return undefined;
}

const withSegment = (page: string, segment: string) =>
  page.endsWith('/') ? page + segment : `${page}/${segment}`;

/** A room alone, without a message, has no path. */
export function handleMessagesUrl({ communitySlug, url }: IncomingLink): string | undefined {
  const threadMessageId = new URL(url).searchParams.get('message_id');
  const [page = '', messageId] = url.split('#message_');
  const [origin, roomUuid] = removeQueryParamsFromUrl(page).split('/messages/');

  addLinkBreadcrumb(
    `[MESSAGE] Processing message URL | Original: ${url} | Community: ${communitySlug}` +
      ` | Room: ${roomUuid} | Message: ${messageId} | Thread: ${threadMessageId ?? 'none'}`,
  );
  const room = `${origin}/messages/${roomUuid}`;
  if (threadMessageId) {
    return `${room}/${threadMessageId}/${messageId ?? 'none'}/${communitySlug}`;
  }
  return messageId ? `${room}/${messageId}/${communitySlug}` : undefined;
}
