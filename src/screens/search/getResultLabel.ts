import { capitalizeFirstLetter } from '@/components/buttons/capitalizeFirstLetter';
import { asText } from '@/utils/asText';

/** Names a result for screen readers: "Community member Search Result". */
export const getResultLabel = ({ type }: { type: string }) =>
  `${capitalizeFirstLetter(asText(type).replaceAll('_', ' '))} Search Result`;
