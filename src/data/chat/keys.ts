export const ROOMS_KEY = 'get-messages'; // then communityId, searchText
export const ROOM_KEY = 'get-chat-room-details'; // then communityId, chatRoomUuid
export const MESSAGES_KEY = 'get-chat-room-messages'; // then communityId, roomUuid, parentId, messageId
export const MESSAGE_KEY = 'get-chat-message'; // then communityId, chatRoomUuid, id
export const THREADS_KEY = 'get-chat-threads'; // then communityId
export const UNREAD_ROOMS_KEY = 'get-unread-chat-rooms'; // then communityId
export const UNREAD_THREADS_KEY = 'get-unread-chat-threads'; // then communityId
