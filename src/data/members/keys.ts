/** How the query cache's keys begin. The community's id comes next, then what is named here. */

/** The member. */
export const PROFILE_KEY = 'get-member-public-profile';
