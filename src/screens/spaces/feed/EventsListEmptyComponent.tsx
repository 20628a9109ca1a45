import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { t } from '@/i18n/translate';

import { EmptyList } from './EmptyList';
import type { SpaceFeedState } from './useSpaceBase';

type Props = { feed: SpaceFeedState; showPastEvents: boolean };

export function EventsListEmptyComponent({ feed, showPastEvents }: Props) {
  const texts = showPastEvents ? 'pastEmptyState' : 'emptyState';
  return (
    <EmptyList feed={feed} spaceType={feed.space?.space_type ?? 'event'} share={1 / 4}>
      <EmptyMessage
        title={t(`events.${texts}.title`)}
        description={t(`events.${texts}.description`)}
      />
    </EmptyList>
  );
}
