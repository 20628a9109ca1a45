import { scale } from '@/components/typography/scale';

/** Where the texts of messages begin: to the right of the pictures, which grow on wide screens. */
export const getTextStart = () => 32 + scale(40);
