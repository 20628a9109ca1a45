import { useAtom } from 'jotai';

import {
  activeUpcomingPastTabAtom,
  activeViewTypeTabAtom,
  type EventsTime,
  type EventsView,
} from '@/data/home/homeAtoms';
import { t } from '@/i18n/translate';
import { ListMenu } from '@/screens/feed/ListMenu';

/** Which events show, and how. */
export function EventsMenus() {
  const [time, setTime] = useAtom(activeUpcomingPastTabAtom);
  const [view, setView] = useAtom(activeViewTypeTabAtom);
  const times: [EventsTime, EventsTime] = [
    { key: 'upcoming', name: t('events.upcoming') },
    { key: 'past', name: t('events.past') },
  ];
  const views: [EventsView, EventsView] = [
    { key: 'list', name: t('events.list') },
    { key: 'thumbnail', name: t('events.thumbnail') },
  ];
  return (
    <>
      <ListMenu tabs={times} activeTab={time ?? times[0]} setActiveTab={setTime} />
      <ListMenu tabs={views} activeTab={view ?? views[0]} setActiveTab={setView} />
    </>
  );
}
