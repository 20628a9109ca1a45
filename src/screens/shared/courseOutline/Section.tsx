import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ChevronDown } from '@/components/icons/ChevronDown';
import { ChevronUp } from '@/components/icons/ChevronUp';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useDrippedDateInfo } from '@/data/courses/useDrippedDateInfo';
import { t } from '@/i18n/translate';
import { inWords } from '@/utils/inWords';

type SectionProps = {
  title: string;
  drippedAt?: string | null;
  isFirstSection: boolean;
  isLastSection: boolean;
  /** The rows. */
  items: ReactNode;
  /** Called with each tap on the header of a section that is not released yet. */
  onPressWhenDripped?: () => void;
};

/** A part of a course that folds away. */
export function Section({
  title,
  drippedAt,
  isFirstSection,
  isLastSection,
  items,
  onPressWhenDripped,
}: SectionProps) {
  const { background, border, labels } = useTheme();
  const [isExpanded, setIsExpanded] = useState(true);
  const { shouldShowDrippedDate, formattedDrippedAt } = useDrippedDateInfo(drippedAt);
  const opening = shouldShowDrippedDate && `${t('course.availableAt')} ${formattedDrippedAt}`;
  const Chevron = isExpanded ? ChevronDown : ChevronUp;

  return (
    <View
      style={[
        styles.section,
        { borderColor: border.primary },
        isFirstSection && styles.first,
        isLastSection && styles.last,
      ]}
    >
      <Pressable
        accessibilityLabel={inWords(title, opening)}
        aria-expanded={isExpanded}
        backgroundColor={background.secondary}
        onPress={() => {
          setIsExpanded(!isExpanded);
          if (shouldShowDrippedDate) onPressWhenDripped?.();
        }}
        style={styles.header}
      >
        <Chevron size={18} />
        <View style={styles.texts}>
          <Display type="subhead-semibold" textAlign="left">
            {title}
          </Display>
          {opening && (
            <Display type="footnote" textAlign="left" color={labels.tertiary}>
              {opening}
            </Display>
          )}
        </View>
      </Pressable>
      {isExpanded && items}
    </View>
  );
}

const RADIUS = 8;

const styles = StyleSheet.create({
  section: { borderWidth: 1, borderTopWidth: 0, overflow: 'hidden' },
  first: { borderTopWidth: 1, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  last: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 4 },
});
