/*
 * Turns an event's location fields into a callback that opens the place, or into undefined when
 * there is nothing to open, so the result also tells whether a link makes sense. A missing type
 * counts as virtual.
 */
import { useNavigation } from '@react-navigation/native';

import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { AppNavigation } from '@/routes/routes';

import { getInPersonUrl } from './eventLocation';
import type { EventData } from './useEventPostData';

/** What opens the place of an event: its stream, its page or its spot on a map. */
export function useEventLink({
  eventLocationType,
  virtualEventLocationUrl: url,
  inPersonEventLocation,
}: EventData): (() => void) | undefined {
  const navigation = useNavigation<AppNavigation>();
  const { openUrl } = useOpenUrl();
  const type = eventLocationType ?? 'virtual';

  if (type === 'live_stream' && url) {
    return () => navigation.navigate('LiveStreamWebViewScreen', { url });
  }
  if (type === 'virtual' && url) return () => void openUrl(url);
  // For any other type this is false, which ends as undefined just like an address without a map
  // URL.
  const map = type === 'in_person' && getInPersonUrl(inPersonEventLocation);
  return map ? () => void openUrl(map) : undefined;
}
