/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** Their group. */
export const NOTIFICATIONS_KEY = 'get-notifications';
export const NEW_NOTIFICATIONS_KEY = 'get-new-notifications-count';
