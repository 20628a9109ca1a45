import { t } from '@/i18n/translate';

const namedTypes = ['space', 'event', 'post', 'lesson', 'community_member', 'comment'] as const;

export function getSearchTypeText(record: { type: string }) {
  const type = namedTypes.find((one) => one === record.type);
  return type ? t(`search.types.${type}`) : '';
}
