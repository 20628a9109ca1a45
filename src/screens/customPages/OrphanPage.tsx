/*
 * Opens a custom page by the identifier in the route and shows one of three things: a spinner, a
 * view to try again, or the page under its title. The query alone decides which, and trying again
 * asks that same query. The page is drawn as an orphan, so it brings its own scroll view.
 */
import { StyleSheet, View } from 'react-native';

import { RefusedError } from '@/api/RefusedError';
import { Spinner } from '@/components/buttons/Spinner';
import { column } from '@/components/containers/column';
import { RetryView } from '@/components/containers/RetryView';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { useOrphanPageApi } from '@/data/customPages/queries';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { asText } from '@/utils/asText';

import { CustomScreenRenderer } from './CustomScreenRenderer';

/** A custom page that stands alone: links, buttons and the welcome of new members open it. */
export function OrphanPage({ route }: ScreenProps<'OrphanPage'>) {
  const { labels } = useTheme();
  // A link can open the route without anything.
  const params: Partial<typeof route.params> | undefined = route.params;
  const { orphanScreenId } = params ?? {};
  const { pageData, isLoading, error, refetch } = useOrphanPageApi({ orphanScreenId });
  // This check has to come first: while loading there may be no data either, and the next one
  // would then call the page not found.
  if (isLoading) {
    return (
      <View style={[styles.screen, styles.waiting]}>
        <Spinner size="large" />
      </View>
    );
  }
  // The error is looked at only when there is no data, so a page that is there stays on the screen
  // even with an error set.
  if (!pageData) {
    // A refusal counts as not found, and so does an answer with neither page nor error. Any other
    // error passes no message and leaves the wording to RetryView.
    const message = error && !(error instanceof RefusedError) ? undefined : t('errors.notFound');
    return <RetryView message={message} onRetry={() => void refetch()} />;
  }
  return (
    <View style={styles.screen}>
      <View style={styles.title}>
        <Title
          color={labels.primary}
          textAlign="left"
          numberOfLines={2}
          accessibilityLabel="orphan-page-title"
        >
          {asText(pageData.meta?.custom_name) || asText(pageData.meta?.name)}
        </Title>
      </View>
      <View style={styles.screen}>
        <CustomScreenRenderer screenData={pageData} isOrphanPage />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  title: { ...column, paddingHorizontal: 20, paddingBottom: 12 },
});
