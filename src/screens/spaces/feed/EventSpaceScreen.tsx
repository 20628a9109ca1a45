import { useState } from 'react';

import { useDismissSpaceWelcomeBanner } from '@/data/spaces/useDismissSpaceWelcomeBanner';
import { t } from '@/i18n/translate';
import type { EmbeddableScreenProps } from '@/routes/routes';
import { ListMenu } from '@/screens/feed/ListMenu';
import { PostItem } from '@/screens/feed/PostItem';
import { TopicsRow } from '@/screens/feed/TopicsRow';
import { WelcomeBanner } from '@/screens/feed/WelcomeBanner';

import { EventsListEmptyComponent } from './EventsListEmptyComponent';
import { SpaceBase } from './SpaceBase';
import { useSpaceBase } from './useSpaceBase';

type Tab = 'upcoming' | 'past';

/** The events of a space, those to come or those of the past. */
export function EventSpaceScreen({
  route,
  paramsFromProps,
}: EmbeddableScreenProps<'EventSpaceScreen'>) {
  const [tab, setTab] = useState<Tab>('upcoming');
  const [isBannerClosed, setIsBannerClosed] = useState(false);
  const { dismissSpaceWelcomeBanner } = useDismissSpaceWelcomeBanner();

  const showPastEvents = tab === 'past';
  const feed = useSpaceBase({
    id: paramsFromProps?.spaceId ?? route?.params.spaceId,
    showPastEvents,
  });
  const { space } = feed;

  const closeBanner = () => {
    setIsBannerClosed(true);
    const memberId = space?.space_member_id;
    // It stays closed here, whatever the server says.
    if (memberId) void dismissSpaceWelcomeBanner(Number(memberId)).catch(() => {});
  };
  const banner = space?.logged_in_space_welcome_banner;
  const tabs = [
    { key: 'upcoming' as const, name: t('events.upcoming') },
    { key: 'past' as const, name: t('events.past') },
  ] as const;

  return (
    <SpaceBase
      feed={feed}
      testID="event-space-screen"
      renderItem={({ item }) => <PostItem post={item} displayView={space?.display_view} />}
      extraHeaderContent={
        <>
          <TopicsRow
            topics={feed.topics}
            activeTopicId={feed.activeTopicId}
            setActiveTopicId={feed.setActiveTopicId}
            firstItemComponent={
              <ListMenu
                tabs={tabs}
                activeTab={showPastEvents ? tabs[1] : tabs[0]}
                setActiveTab={({ key }) => setTab(key)}
              />
            }
          />
          {banner && !feed.isLoading && !isBannerClosed && !showPastEvents && (
            <WelcomeBanner banner={banner} onDismissBanner={closeBanner} />
          )}
        </>
      }
      ListEmptyComponent={<EventsListEmptyComponent feed={feed} showPastEvents={showPastEvents} />}
    />
  );
}
