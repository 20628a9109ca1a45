/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** Whether they are over. */
export const EVENTS_KEY = 'get-all-events';
