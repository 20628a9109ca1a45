/** How the query cache's keys begin. */

/** The community. */
export const CURRENT_MEMBER_KEY = 'get-current-community-member';
export const ME_KEY = 'get-me';
export const ONBOARDING_KEY = 'get-onboarding';
