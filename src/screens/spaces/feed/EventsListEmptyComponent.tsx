import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { t } from '@/i18n/translate';

import { EmptyList, type EmptyListState } from './EmptyList';

type Props = EmptyListState & { showPastEvents: boolean; spaceType: string };

export function EventsListEmptyComponent({ showPastEvents, spaceType, ...state }: Props) {
  const texts = showPastEvents ? 'pastEmptyState' : 'emptyState';
  return (
    <EmptyList {...state} spaceType={spaceType} share={1 / 4}>
      <EmptyMessage
        title={t(`events.${texts}.title`)}
        description={t(`events.${texts}.description`)}
      />
    </EmptyList>
  );
}
