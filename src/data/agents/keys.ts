/** How the query cache's keys begin. The community's id comes next, then what is named here. */

export const AGENT_CHATS_KEY = 'get-agent-chats';
/** The chat. */
export const AGENT_CHAT_KEY = 'get-agent-chat-details';
/** The chat. */
export const AGENT_MESSAGES_KEY = 'get-agent-chat-messages';
export const UNREAD_AGENT_CHATS_KEY = 'get-unread-member-agent-chats-count';
