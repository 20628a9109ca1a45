/*
 * Builds the addresses of a community's inbox chats: the paged list, a single chat, its messages
 * and the actions on it. `route` encodes the ids into the path, and `withQuery` appends the page
 * where a list is paged here. Nothing is sent from here, so the caller picks the HTTP method.
 */
import { route, withQuery, type Id, type InCommunity, type PagedFromFirst } from './build';

type InChat = InCommunity & { chatId: Id };

export const getAgentChatsUrl = ({ communityId, pageParam = 1 }: PagedFromFirst) =>
  withQuery(route`/v3/community/${communityId}/community_inbox/chats`, {
    page: pageParam,
    per_page: 20,
  });

/**
 * Same path as the list, without its paging.
 */
export const getCreateAgentChatUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/community_inbox/chats`;

export const getUnreadMemberAgentChatsCountUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/community_inbox/chats/unread_member_chats_count`;

export const getAgentChatDetailsUrl = ({ communityId, chatId }: InChat) =>
  route`/v3/community/${communityId}/community_inbox/chats/${chatId}`;

/**
 * Reading and deleting a chat share one address, so the request's method has to tell them apart.
 */
export const getDeleteAgentChatUrl = getAgentChatDetailsUrl;

/** The caller adds "?page=" and "&per_page=", since it chooses the page size. */
export const getAgentChatMessagesUrl = ({ communityId, chatId }: InChat) =>
  route`/v3/community/${communityId}/community_inbox/chats/${chatId}/messages`;

export const getSendAgentChatMessageUrl = getAgentChatMessagesUrl;

export const getAgentChatMarkAsReadUrl = ({ communityId, chatId }: InChat) =>
  route`/v3/community/${communityId}/community_inbox/chats/${chatId}/mark_as_read`;

export const getAgentChatPauseAiUrl = ({ communityId, chatId }: InChat) =>
  route`/v3/community/${communityId}/community_inbox/chats/${chatId}/pause_ai`;

export const getAgentChatResumeAiUrl = ({ communityId, chatId }: InChat) =>
  route`/v3/community/${communityId}/community_inbox/chats/${chatId}/resume_ai`;

/**
 * An empty `searchText` is dropped: community 7 alone gives
 * `/v3/community/7/search/community_bot/profiles?page=1&per_page=20`.
 */
export const getCommunityBotProfilesUrl = ({
  communityId,
  pageParam = 1,
  searchText,
}: PagedFromFirst & { searchText?: string }) =>
  withQuery(
    route`/v3/community/${communityId}/search/community_bot/profiles`,
    { page: pageParam, per_page: 20 },
    { search_text: searchText },
  );
