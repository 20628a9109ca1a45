/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** The text that was searched for. */
export const ROOMS_KEY = 'get-messages';
/** The room. */
export const ROOM_KEY = 'get-chat-room-details';
/** The room, then where its pages begin. */
export const MESSAGES_KEY = 'get-chat-room-messages';
/** The room and the message. */
export const MESSAGE_KEY = 'get-chat-message';
export const THREADS_KEY = 'get-chat-threads';
export const UNREAD_ROOMS_KEY = 'get-unread-chat-rooms';
export const UNREAD_THREADS_KEY = 'get-unread-chat-threads';
