import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { BarTexts } from '@/components/typography/textGrowth';
import { Title } from '@/components/typography/Title';
import type { QuizAttempt } from '@/data/courses/records';
import { t } from '@/i18n/translate';

const UNKNOWN = '–';

/** The score of an attempt, and how many answers were right. */
export function QuizGrade({ quizAttempt }: { quizAttempt: QuizAttempt }) {
  const { border } = useTheme();
  const { grade, correct_responses: right, questions } = quizAttempt;
  const borderColor = border.primary;
  return (
    <View style={[styles.row, { borderColor }]}>
      <Cell caption={t('course.quiz.completedInfo.score')} value={`${grade ?? UNKNOWN}%`} />
      <View style={{ width: 1, backgroundColor: borderColor }} />
      <Cell
        caption={t('course.quiz.completedInfo.correctAnswers')}
        value={`${right ?? UNKNOWN}/${questions?.length ?? 0}`}
      />
    </View>
  );
}

function Cell({ caption, value }: { caption: string; value: string }) {
  const { labels } = useTheme();
  return (
    <View style={styles.cell}>
      <Display type="footnote-medium" textAlign="left" color={labels.secondary}>
        {caption}
      </Display>
      {/* Large enough already: half a narrow screen has no room for more. */}
      <BarTexts>
        <Title type="large" textAlign="left" color={labels.primary}>
          {value}
        </Title>
      </BarTexts>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', borderWidth: 1, borderRadius: 8 },
  cell: { flex: 1, gap: 4, padding: 16 },
});
