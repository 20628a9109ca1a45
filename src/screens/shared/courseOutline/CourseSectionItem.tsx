import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { CheckIcon } from '@/components/icons/CheckIcon';
import { LockIcon } from '@/components/icons/LockIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';
import { inWords } from '@/utils/inWords';

type CourseSectionItemProps = {
  title: string;
  accessibilityLabel: string;
  duration?: string;
  isChecked: boolean;
  isLocked: boolean;
  onPress: () => void;
};

/** One lesson in the list of a course. */
export function CourseSectionItem({
  title,
  accessibilityLabel,
  duration,
  onPress,
  ...status
}: CourseSectionItemProps) {
  const { border, labels } = useTheme();
  return (
    <Pressable
      accessibilityLabel={inWords(
        accessibilityLabel,
        status.isChecked && t('course.completed'),
        status.isLocked && t('controls.locked'),
        duration,
      )}
      onPress={onPress}
      style={[styles.row, { borderColor: border.primary }]}
    >
      <StatusMark {...status} />
      <Display type="subhead" numberOfLines={2} textAlign="left" style={styles.title}>
        {title}
      </Display>
      {duration ? (
        <Display type="footnote" color={labels.tertiary}>
          {duration}
        </Display>
      ) : null}
    </Pressable>
  );
}

function StatusMark({ isChecked, isLocked }: { isChecked: boolean; isLocked: boolean }) {
  const { labels, messaging } = useTheme();
  if (isLocked) return <LockIcon size={MARK_SIZE} color={labels.tertiary} />;
  if (!isChecked) {
    return <View style={[styles.mark, { borderWidth: 1.5, borderColor: labels.quaternary }]} />;
  }
  return (
    <View style={[styles.mark, { backgroundColor: messaging.green }]}>
      <CheckIcon size={12} color="white" />
    </View>
  );
}

const MARK_SIZE = 16;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  title: { flex: 1 },
  mark: {
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderRadius: MARK_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
