import BaseUrls from '@/config/baseUrls';
import { buildSettings } from '@/device/buildSettings/buildSettings';

/** Communities' pages are encrypted, but for a platform that itself isn't, such as a local one. */
export const webScheme = BaseUrls.socketOrigin.startsWith('http:') ? 'http://' : 'https://';

/** What embedded players and the platform's account pages expect to be opened from. */
export const webDomainOrigin = webScheme + buildSettings.webDomain;
