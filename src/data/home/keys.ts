/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** How the feed is sorted. */
export const HOME_KEY = 'get-home';
export const LIVE_BANNERS_KEY = 'live-banners';
