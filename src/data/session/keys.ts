/**
 * Keys under which the query cache holds the session's answers.
 */
export const CURRENT_MEMBER_KEY = 'get-current-community-member'; // then communityId
export const ME_KEY = 'get-me';
export const ONBOARDING_KEY = 'get-onboarding';
