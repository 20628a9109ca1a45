export const AGENT_CHATS_KEY = 'get-agent-chats'; // then communityId
export const AGENT_CHAT_KEY = 'get-agent-chat-details'; // then communityId, chatId
export const AGENT_MESSAGES_KEY = 'get-agent-chat-messages'; // then communityId, chatId
export const UNREAD_AGENT_CHATS_KEY = 'get-unread-member-agent-chats-count'; // then communityId
