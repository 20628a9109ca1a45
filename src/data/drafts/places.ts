/** The places where a member writes. Each name belongs to one draft. */

/** Below a post or, with its id, a comment. */
export const getCommentPlace = (communityId: number, postId: number, commentId?: number) =>
  ['comment', communityId, postId, commentId].filter((part) => part !== undefined).join('-');

/** In a chat room or, with the id of its first message, in a thread. */
export const getChatPlace = (chatRoomUuid: string, parentMessageId?: number) =>
  parentMessageId ? `${chatRoomUuid}-${parentMessageId}` : chatRoomUuid;
