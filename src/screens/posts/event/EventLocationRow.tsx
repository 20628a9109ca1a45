/*
 * Shows where an event takes place, or where to watch it, in one row. The first line names the
 * place, LocationDetails adds what there is to open, and a press on the row goes to whatever
 * useEventLink returns.
 */
import { useNavigation } from '@react-navigation/native';

import { LocationIcon } from '@/components/icons/LocationIcon';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

import { EventInfoRow } from './EventInfoRow';
import { getInPersonLocation, getLocation } from './eventLocation';
import { First, LinkLine, Second } from './factTexts';
import { useEventLink } from './useEventLink';
import type { EventData } from './useEventPostData';

/** Where an event is, and the way there. */
export function EventLocationRow({ event }: { event: EventData }) {
  const { isBrandedApp } = useBrandedApp();
  const { currentCommunity } = useCommunityContext();
  const open = useEventLink(event);
  // An in-person event without a place still gets a first line: '{}' is not empty, so
  // getInPersonLocationName goes on to its general wording, where an empty text would give ''.
  const { eventLocationType, inPersonEventLocation } = event;
  return (
    <EventInfoRow icon={<LocationIcon size={18} />} onPress={open}>
      <First numberOfLines={1}>
        {getLocation({
          locationType: eventLocationType ?? 'virtual',
          isBrandedApp,
          currentCommunityName: currentCommunity?.name,
          // A place that isn't told is one without a name.
          inPersonLocation: inPersonEventLocation || '{}',
        })}
      </First>
      <LocationDetails event={event} />
    </EventInfoRow>
  );
}

function LocationDetails({ event }: { event: EventData }) {
  const navigation = useNavigation<AppNavigation>();
  const { eventLocationType, inPersonEventLocation, eventLiveStreamUrl: recording } = event;
  if (eventLocationType === 'tbd') return null;
  // An in-person event without a place falls through to the checks for streams and links.
  if (eventLocationType === 'in_person' && inPersonEventLocation) {
    return (
      <>
        <Second numberOfLines={2}>{getInPersonLocation(inPersonEventLocation)}</Second>
        <LinkLine>{t('events.view_in_map')}</LinkLine>
      </>
    );
  }
  if (event.isFutureLiveStream && !event.isAPastEvent) {
    return <Second numberOfLines={3}>{t('events.eventAvailable')}</Second>;
  }
  // Without a recording the link line has no handler of its own and leaves the press to the row.
  if (!recording) {
    return event.virtualEventLocationUrl ? <LinkLine>{t('events.link')}</LinkLine> : null;
  }
  // This line has its own press, so it opens the video screen instead of what the row leads to.
  const play = () =>
    navigation.navigate('VideoWebViewScreen', { url: recording, fallbackUrl: recording });
  return <LinkLine onPress={play}>{t('events.recording')}</LinkLine>;
}
