import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';

import { PressableCard } from '@/components/buttons/PressableCard';
import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useCoursePlaceholder } from '@/components/images/useCoursePlaceholder';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { CourseSummary } from '@/data/spaces/records';
import { t } from '@/i18n/translate';
import { inWords } from '@/utils/inWords';

import { CourseStatus } from './CourseStatus';
import { getCourseStatus } from './getCourseStatus';

type CourseItemProps = { course: CourseSummary; onPress: () => void };

/** A course as a card: what it is, and how far the member has come in it. */
export function CourseItem({ course, onPress }: CourseItemProps) {
  const { labels } = useTheme();
  const placeholder = useCoursePlaceholder();
  const { thumbnail_image_url: cover, space_group: group } = course;
  return (
    <Animated.View entering={FadeInLeft}>
      <PressableCard
        accessibilityLabel={inWords(
          'Course Card',
          course.name,
          getBadge(course),
          group?.name,
          getCourseStatus(course),
        )}
        testID="course-card"
        onPress={onPress}
        style={styles.card}
      >
        <View aria-hidden accessibilityLabel="Course Card Image" testID="course-card-image">
          <FlexibleCoverImage source={cover ? { uri: cover } : placeholder} maxHeight={190} />
          <CourseBadge course={course} />
        </View>
        <View aria-hidden style={styles.title}>
          {course.emoji ? <SpaceEmoji source={course} /> : null}
          <View style={styles.name}>
            <Title
              type="tertiary"
              color={labels.primary}
              textAlign="left"
              numberOfLines={2}
              selectable={false}
              accessibilityLabel="Title"
              testID="course-card-title"
            >
              {course.name}
            </Title>
          </View>
        </View>
        {group?.name ? (
          <View aria-hidden style={styles.group}>
            <Display
              type="footnote-semibold"
              color={labels.tertiary}
              textAlign="left"
              accessibilityLabel="Description"
              testID="course-card-description"
            >
              {group.name}
            </Display>
          </View>
        ) : null}
        <CourseStatus key={course.id} course={course} onPress={onPress} />
      </PressableCard>
    </Animated.View>
  );
}

function getBadge({ is_new, is_draft }: CourseSummary) {
  if (is_new) return t('course.isNew');
  return is_draft ? t('course.isDraft') : undefined;
}

function CourseBadge({ course }: { course: CourseSummary }) {
  const { labels, messaging } = useTheme();
  const { is_new } = course;
  const badge = getBadge(course);
  if (!badge) return null;
  return (
    <View
      accessibilityLabel={is_new ? 'Course Is New' : 'Course Is Draft'}
      style={[styles.badge, { backgroundColor: is_new ? messaging.red : labels.quaternary }]}
    >
      <Display type="tagline-semibold" color="#fff">
        {badge}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingVertical: 16 },
  badge: {
    position: 'absolute',
    top: 16,
    left: 16,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 6,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 16 },
  name: { flexShrink: 1 },
  group: { marginTop: 4 },
});
