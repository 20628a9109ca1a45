import type { LiveAccessType } from '@/data/live/records';
import type { QuickSearchRecord } from '@/data/search/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useDraftedForm } from '@/data/writing/useDraftedForm';
import { t } from '@/i18n/translate';

const UNTOUCHED_FORM = {
  name: '',
  description: '',
  accessType: 'open' as LiveAccessType,
  recordingEnabled: true,
  muteOnJoin: false,
  limitUrlSharing: false,
  /** Whom a private live is for, in the order in which they were chosen. */
  members: [] as QuickSearchRecord[],
};

export type LiveForm = typeof UNTOUCHED_FORM;

/** The form of a live, which one screen opens; the screens above that one share it. */
export function useLiveForm({ isOpening = false } = {}) {
  const drafted = useDraftedForm(
    `live-${useCommunityId()}`,
    t('writtenFor.live'),
    UNTOUCHED_FORM,
    ({ name, description }) => !isOpening || Boolean(name || description),
  );
  return {
    ...drafted,
    /** Takes a record in, or out when it is there. */
    toggleMember: (record: QuickSearchRecord) =>
      drafted.change(({ members }) => {
        const others = members.filter(({ id }) => id !== record.id);
        return { members: others.length < members.length ? others : [...members, record] };
      }),
  };
}
