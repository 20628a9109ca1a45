import type { Theme } from '@/components/theme/theme';

/** The colours of a level's tier. Without a level, as before the member is loaded, the top ones. */
export function getLevelTheme(level: number, { level: tiers }: Theme) {
  if (level < 4) return tiers.basic;
  return level < 7 ? tiers.mid : tiers.top;
}
