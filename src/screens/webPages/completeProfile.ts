import { callSite, callSiteOnly } from './siteScript';

/** Calls for the page on which somebody completes the profile; it tells when that is done. */
export const completeProfile = (url: string, email?: string) =>
  callSite('raiseFlags', 'isComingFromMobileApp') +
  callSite('tellOf', 'accountCreatedCallback', { type: 'COMPLETE_PROFILE_COMPLETED' }) +
  callSite('hide', 'back-link-container', 'login-link-container') +
  (email ? callSiteOnly(url, 'fillEmail', email) : '');
