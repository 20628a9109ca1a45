import type { RefObject } from 'react';
import { View } from 'react-native';

import { asList } from '@/api/query/asList';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { getDrippedDateInfo } from '@/data/courses/getDrippedDateInfo';
import type { CourseSection } from '@/data/courses/records';
import { useGetNotificationPreferences } from '@/data/notifications/preferences';
import { t } from '@/i18n/translate';

type DripLessonBottomSheetProps = {
  bottomSheetRef: RefObject<SheetHandle | null>;
  section?: CourseSection;
};

/** When a section opens, and whether the member will hear of it. */
export function DripLessonBottomSheet({ bottomSheetRef, section }: DripLessonBottomSheetProps) {
  const { data } = useGetNotificationPreferences({ medium: 'push' });
  const isNotified = asList(data?.notification_preferences).some(
    ({ type, enabled }) => type === 'new_course_content' && enabled,
  );

  return (
    <BottomSheet
      isModal
      accessibilityLabel={section?.name ?? ''}
      bottomSheetRef={bottomSheetRef}
      enableDynamicSizing={false}
    >
      {section && (
        <BottomSheetContent
          section={section}
          willUserReceivePushNotificationForDripCourse={isNotified}
        />
      )}
    </BottomSheet>
  );
}

type BottomSheetContentProps = {
  section: CourseSection;
  willUserReceivePushNotificationForDripCourse: boolean;
};

function BottomSheetContent({
  section: { name, dripped_at, notify_students_enabled },
  willUserReceivePushNotificationForDripCourse,
}: BottomSheetContentProps) {
  const { labels } = useTheme();
  const date =
    getDrippedDateInfo(dripped_at, t('course.openingInSentence')).formattedDrippedAt ?? '';
  const sentences = [t('course.lessonWillBeAccessible', { date })];
  if (notify_students_enabled && willUserReceivePushNotificationForDripCourse) {
    sentences.push(t('course.willBeNotified'));
  }
  return (
    <View style={{ alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingVertical: 32 }}>
      <Title type="secondary" textAlign="center">
        {name}
      </Title>
      <Display textAlign="center" color={labels.secondary}>
        {sentences.join(' ')}
      </Display>
    </View>
  );
}
