export const SPACE_KEY = 'get-space'; // then communityId, spaceId
export const SPACES_KEY = 'get-spaces'; // then communityId
export const FOUND_SPACES_KEY = 'search-space'; // then communityId, spaceType, topicId
export const UNREAD_SPACES_KEY = 'get-unread-space-notifications'; // then communityId
