import { appConfig } from '@/config/appConfig';
import { buildSettings } from '@/device/buildSettings/buildSettings';

/** Who answers members: the build's own address, else the platform's. */
export const supportEmail = appConfig.support_email ?? `support@${buildSettings.webDomain}`;
