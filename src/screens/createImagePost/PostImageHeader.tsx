import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { WhyDisabled } from '@/components/buttons/WhyDisabled';
import { ChevronLeft } from '@/components/icons/ChevronLeft';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { BarTexts } from '@/components/typography/textGrowth';
import { t } from '@/i18n/translate';

type PostImageHeaderProps = {
  title?: string;
  onCancel: () => void;
  /** On steps that lead back to another one. */
  useArrowLeftAsCancel?: boolean;
  nextButtonText: string;
  nextButtonOnPress?: () => void;
  nextButtonDisabled?: boolean;
  /** Why it is disabled, where that can't be seen at once. */
  missing?: string | false;
};

/** Stands above every step of an image post. */
export function PostImageHeader({
  title = t('createPost.title'),
  onCancel,
  useArrowLeftAsCancel = false,
  nextButtonText,
  nextButtonOnPress,
  nextButtonDisabled = false,
  missing,
}: PostImageHeaderProps) {
  const { background, border, labels } = useTheme();
  const { top } = useSafeAreaInsets();
  return (
    <BarTexts>
      <View
        style={[
          styles.header,
          { marginTop: top, backgroundColor: background.primary, borderColor: border.primary },
        ]}
      >
        <View style={styles.side}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={useArrowLeftAsCancel ? 'Navigate Up' : undefined}
            hitSlop={12}
            onPress={onCancel}
          >
            {useArrowLeftAsCancel ? (
              <ChevronLeft size={32} />
            ) : (
              <Display type="subhead" color={labels.secondary} selectable={false}>
                {t('createPost.cancel')}
              </Display>
            )}
          </Pressable>
        </View>
        <View style={styles.title}>
          <Headline type="semibold" color={labels.primary} numberOfLines={1}>
            {title}
          </Headline>
        </View>
        <WhyDisabled reason={missing} style={[styles.side, styles.end]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Submit Post Button"
            disabled={nextButtonDisabled}
            hitSlop={12}
            onPress={nextButtonOnPress}
          >
            <Display
              type="subhead-semibold"
              color={nextButtonDisabled ? labels.tertiary : labels.primary}
              selectable={false}
            >
              {nextButtonText}
            </Display>
          </Pressable>
        </WhyDisabled>
      </View>
    </BarTexts>
  );
}

const styles = StyleSheet.create({
  header: {
    // Large texts make it higher.
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
  // Equally wide, so that the title stands in the middle.
  side: { minWidth: 64, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  title: { flex: 1, alignItems: 'center' },
});
