/*
 * Lays out what a list shows when it has no rows: two wrappers that hand their View props on, and
 * the message for a search without results, which sits in the first of them.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

/** Fills what is free of a list that has no rows. */
export const SearchEmptyDescriptionWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.description, style]} />
);

/**
 * The caller's style comes last in the array, so it wins over the defaults, here the bottom margin
 * of 20.
 */
export const SearchEmptyImageWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.image, style]} />
);

export function NoSearchResults() {
  const { labels } = useTheme();
  return (
    <SearchEmptyDescriptionWrapper testID="search-no-results">
      <Title type="secondary" accessibilityLabel={t('search.noResults')} color={labels.primary}>
        {t('search.noResults')}
      </Title>
      <Display color={labels.secondary}>{t('search.noResultsDescription')}</Display>
    </SearchEmptyDescriptionWrapper>
  );
}

/**
 * The flex of 1 can only claim free height in a parent that has height to give.
 */
const styles = StyleSheet.create({
  description: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 32,
  },
  image: { marginBottom: 20 },
});
