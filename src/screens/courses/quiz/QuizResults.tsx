import { Text, View } from 'react-native';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { QuizAttempt } from '@/data/courses/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { t, type TextKey } from '@/i18n/translate';

import { QuizGrade } from './QuizGrade';

type QuizResultsProps = { quizAttempt: QuizAttempt; onPressReview: () => void };

/** How the latest attempt went. */
export function QuizResults({ quizAttempt, onPressReview }: QuizResultsProps) {
  const { labels } = useTheme();
  const date = useAsOfNow(() => getTimeDistanceFromNowStrict(quizAttempt.created_at, true));
  return (
    <View style={{ gap: 12 }}>
      <Outcome result={quizAttempt.result} />
      <QuizGrade quizAttempt={quizAttempt} />
      <Display type="footnote" textAlign="left" color={labels.tertiary}>
        {t('course.quiz.completedInfo.lastestResult', { date })}
      </Display>
      <RoundedButton
        title={t('course.quiz.reviewAnswers')}
        size={RoundedButtonSizes.small}
        variant={RoundedButtonVariants.secondary}
        isFullWidth={false}
        onPress={onPressReview}
        style={{ alignSelf: 'flex-start' }}
      />
    </View>
  );
}

const outcomes: Record<
  'passed' | 'failed',
  { emoji: string; color: 'green' | 'red'; verb: TextKey; rest: TextKey }
> = {
  passed: {
    emoji: '🎉',
    color: 'green',
    verb: 'course.quiz.completedInfo.passed',
    rest: 'course.quiz.completedInfo.passedDescription',
  },
  failed: {
    emoji: '😞',
    color: 'red',
    verb: 'course.quiz.completedInfo.failed',
    rest: 'course.quiz.completedInfo.failedDescription',
  },
};

function Outcome({ result }: Pick<QuizAttempt, 'result'>) {
  const { messaging } = useTheme();
  const outcome = result === 'passed' || result === 'failed' ? outcomes[result] : undefined;
  return (
    <Title type="tertiary" textAlign="left">
      {outcome ? (
        <>
          {`${outcome.emoji} ${t('course.quiz.completedInfo.you')}`}
          <Text style={{ color: messaging[outcome.color] }}>{` ${t(outcome.verb)} `}</Text>
          {t(outcome.rest)}
        </>
      ) : (
        t('course.quiz.completedInfo.pendingReviewDescription')
      )}
    </Title>
  );
}
