/*
 * Builds the text beside a face pile: a count of the members beyond three, or a translated "liked
 * by" phrase.
 */
import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

type FacePileLabelValues = {
  members: { name?: string | null }[];
  totalCount: number;
  showLabel: boolean;
  shouldShowPlusSign: boolean;
};

/** How many faces a pile shows before it counts the rest. */
const SHOWN_FACES = 3;

export function getFacePileLabel({
  members,
  totalCount,
  showLabel,
  shouldShowPlusSign,
}: FacePileLabelValues): string | undefined {
  // This comes before the showLabel test, so the count appears even with the phrase turned off.
  if (shouldShowPlusSign && totalCount > SHOWN_FACES) return `+ ${totalCount - SHOWN_FACES}`;
  if (!showLabel || members.length === 0) return undefined;

  const [first, second] = members.map(({ name }) => asText(name).split(' ')[0]);
  const likedBy = `${t('facePile.likedBy')} ${first}`;
  if (members.length === 1) return likedBy;
  // Exactly two members are both named, whatever the total; with three, a total of 10 gives 9
  // others.
  const others = members.length === 2 ? second : `${totalCount - 1} ${t('facePile.others')}`;
  return `${likedBy} ${t('facePile.and')} ${others}`;
}
