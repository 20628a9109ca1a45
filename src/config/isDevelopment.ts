import { applicationInfo } from '@/device/applicationInfo/applicationInfo';
import { buildSettings } from '@/device/buildSettings/buildSettings';

/** True inside the development client, false in an installed build of its own. */
export const isDevelopment = () =>
  applicationInfo.applicationId === buildSettings.developmentApplicationId.toLowerCase();
