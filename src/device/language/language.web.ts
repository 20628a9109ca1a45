import type { GetDeviceLanguage } from './types';

// The phone's library also works out calendars, units and currencies here, for a tenth of a second.
export const getDeviceLanguage: GetDeviceLanguage = () => navigator.language.split('-')[0] || 'en';
