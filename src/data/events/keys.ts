export const EVENTS_KEY = 'get-all-events'; // then communityId, showPastEvents
