import type { EventLocationType, InPersonLocation } from '@/data/posts/records';
import { t } from '@/i18n/translate';

type LocationText = string | null | undefined;

/** The server sends a place as JSON text; one that can't be read has neither name nor address. */
function parseLocation(text: LocationText): InPersonLocation {
  try {
    const location: unknown = JSON.parse(text || '{}');
    return typeof location === 'object' && location !== null ? location : {};
  } catch {
    return {};
  }
}

/** The address. */
export const getInPersonLocation = (text: LocationText) =>
  parseLocation(text).formatted_address ?? '';

/** The place on a map. */
export const getInPersonUrl = (text: LocationText) => parseLocation(text).url ?? '';

export const getInPersonLocationName = (text: LocationText) =>
  text ? parseLocation(text).name || t('events.location.in_person') : '';

type Location = {
  locationType: EventLocationType | null | undefined;
  isBrandedApp: boolean;
  currentCommunityName: string | undefined;
  inPersonLocation: LocationText;
};

/** What stands for the location in one line. */
export function getLocation({
  locationType,
  isBrandedApp,
  currentCommunityName,
  inPersonLocation,
}: Location): string {
  switch (locationType) {
    case 'tbd':
      return t('events.tbd');
    case 'in_person':
      return getInPersonLocationName(inPersonLocation);
    case 'live_stream':
      return isBrandedApp ? (currentCommunityName ?? '') : t('events.location.live_stream');
    case 'virtual':
      return t('events.location.virtual');
    default:
      return '';
  }
}
