import { t } from '@/i18n/translate';

/** "Ann", "Ann and Ben", "Ann, Ben and 4 others". */
export function getParticipantsLine(names: (string | undefined)[]): string {
  const distinct = [...new Set(names.filter(Boolean))];
  const and = ` ${t('chatThread.and')} `;
  if (distinct.length < 3) return distinct.join(and);
  const count = distinct.length - 2;
  return `${distinct.slice(0, 2).join(', ')}${and}${count} ${t('chatThread.others', { count })}`;
}
