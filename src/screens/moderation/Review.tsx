import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RoundedButton, RoundedButtonVariants } from '@/components/buttons/RoundedButton';
import { RetryView } from '@/components/containers/RetryView';
import { EmptyMessage } from '@/components/stacks/EmptyMessage';
import { Title } from '@/components/typography/Title';
import { useGetFlaggedContents } from '@/data/moderation/queries';
import type { FlaggedContent } from '@/data/moderation/records';
import { t } from '@/i18n/translate';

import { ModerationCard } from './ModerationCard';
import { ModerationContextSkeleton } from './ModerationContextSkeleton';
import { type DecisionOptions, useDecision } from './useDecision';

/** The reports on a post or a comment, and the decision on all of them. */
export function Review(options: DecisionOptions) {
  const insets = useSafeAreaInsets();
  const { flaggedContents, isLoading, isRefetching, hasFailed, refetch } =
    useGetFlaggedContents(options);
  const { keep, remove, isKeeping, isRemoving } = useDecision(options, flaggedContents, refetch);
  if (isLoading || isRefetching) return <ModerationContextSkeleton />;
  if (flaggedContents.length === 0) {
    return hasFailed ? (
      <RetryView onRetry={() => void refetch()} />
    ) : (
      <View style={styles.settled}>
        <EmptyMessage
          title={t('moderation.alreadySettled')}
          description={t('moderation.alreadySettledDescription')}
        />
      </View>
    );
  }

  return (
    <>
      <View style={styles.title}>
        <Title type="tertiary" textAlign="left">
          {t('moderation.reviewPost')}
        </Title>
      </View>
      <BottomSheetFlatList
        data={flaggedContents}
        keyExtractor={({ id }: FlaggedContent) => String(id)}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }: { item: FlaggedContent }) => (
          <ModerationCard
            flaggedContent={item}
            isLastItem={item.id === flaggedContents.at(-1)?.id}
          />
        )}
      />
      <View style={[styles.buttons, { paddingBottom: insets.bottom + 16 }]}>
        <RoundedButton
          title={t('moderation.keep')}
          variant={RoundedButtonVariants.translucent}
          isLoading={isKeeping}
          isDisabled={isRemoving}
          onPress={() => void keep()}
          style={styles.button}
        />
        <RoundedButton
          title={t('moderation.remove')}
          variant={RoundedButtonVariants.danger}
          isLoading={isRemoving}
          isDisabled={isKeeping}
          onPress={remove}
          style={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  settled: { flex: 1, justifyContent: 'center', paddingHorizontal: 20 },
  title: { paddingHorizontal: 20, paddingVertical: 12 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingTop: 12 },
  button: { flex: 1 },
});
