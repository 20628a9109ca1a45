export const NOTIFICATIONS_KEY = 'get-notifications'; // then communityId, group
export const NEW_NOTIFICATIONS_KEY = 'get-new-notifications-count'; // then communityId
