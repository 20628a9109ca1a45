import { capitalizeFirstLetter } from '@/components/buttons/capitalizeFirstLetter';

/** Names a result for screen readers: "Community member Search Result". */
export const getResultLabel = ({ type }: { type: string }) =>
  `${capitalizeFirstLetter(type.replaceAll('_', ' '))} Search Result`;
