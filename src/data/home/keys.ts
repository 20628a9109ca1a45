export const HOME_KEY = 'get-home'; // then communityId, sort
export const LIVE_BANNERS_KEY = 'live-banners'; // then communityId
