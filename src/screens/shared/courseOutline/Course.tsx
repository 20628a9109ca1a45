import { View } from 'react-native';

import { Title } from '@/components/typography/Title';
import type { LockScreenBlock } from '@/data/spaces/lockScreenRecords';
import type { SpaceNoun } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { CourseCounts } from './CourseCounts';
import { CourseSections } from './CourseSections';

type CourseProps = {
  lessonLockScreenBlock: Extract<LockScreenBlock, { type: 'lessons' }>;
  lessonLabel?: SpaceNoun | null;
  sectionLabel?: SpaceNoun | null;
};

const nothing = () => {};

/** What a locked course holds; its lessons open only for those who are in. */
export function Course({ lessonLockScreenBlock, lessonLabel, sectionLabel }: CourseProps) {
  const sections = lessonLockScreenBlock.data?.sections ?? [];
  return (
    <View style={{ width: '100%', paddingHorizontal: 16, paddingTop: 16, gap: 8 }}>
      <Title type="tertiary" textAlign="left">
        {t('course.courseContent')}
      </Title>
      <CourseCounts sections={sections} sectionLabel={sectionLabel} lessonLabel={lessonLabel} />
      <View style={{ marginTop: 8 }}>
        <CourseSections
          sections={sections}
          numberOfLessons={0}
          navigateToCourseLesson={nothing}
          onPressWhenDripped={nothing}
        />
      </View>
    </View>
  );
}
