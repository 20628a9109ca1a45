import type { AdvancedSearchRecord, QuickSearchRecord } from '@/data/search/records';

const openedTypes = ['space', 'post', 'comment', 'community_member'];

/** What the result stands for, as the large search knows it. Events and lessons can't be opened. */
export function toResult({ id, type, attributes }: QuickSearchRecord): AdvancedSearchRecord {
  const ownId = type === 'community_member' ? attributes.community_member_id : attributes.id;
  const shownType = openedTypes.includes(type) ? type : undefined;
  return { ...attributes, id: ownId ?? id, type: shownType } as AdvancedSearchRecord;
}
