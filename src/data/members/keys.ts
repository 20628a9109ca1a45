export const PROFILE_KEY = 'get-member-public-profile'; // then communityId, memberId
