/** The places where a member writes. Each name belongs to one draft. */

const join = (...parts: (string | number | undefined)[]) =>
  parts.filter((part) => part !== undefined).join('-');

/** The device's store has the draft of a place under this key. */
export const getDraftKey = (place: string) => `draft ${place}`;

/** Below a post or, with its id, a comment. */
export const getCommentPlace = (communityId: number, postId: number, commentId?: number) =>
  join('comment', communityId, postId, commentId);

/** In a chat room or, with the id of its first message, in a thread. */
export const getChatPlace = (chatRoomUuid: string, parentMessageId?: number) =>
  parentMessageId ? `${chatRoomUuid}-${parentMessageId}` : chatRoomUuid;

/** In a chat with an agent, which may have no room. */
export const getAgentPlace = (communityId: number, chatId: number) =>
  join('agent-chat', communityId, chatId);

/** The form for a community's text posts. */
export const getPostPlace = (communityId: number) => join('post', communityId);

/** The form for its image posts or, with the id of one, for its new form. */
export const getImagePostPlace = (communityId: number, postId?: number) =>
  join('image-post', communityId, postId);

export const getInvitationsPlace = (communityId: number) => join('invitations', communityId);

export const SUPPORT_PLACE = 'support-request';
