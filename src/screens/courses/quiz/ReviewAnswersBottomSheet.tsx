import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { asList } from '@/api/query/asList';
import { QuizItem } from '@/components/inputs/QuizItem';
import { RowBoundary } from '@/components/lists/RowBoundary';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { QuizAttempt, QuizQuestion } from '@/data/courses/records';
import { t } from '@/i18n/translate';

import { QuizGrade } from './QuizGrade';

type ReviewAnswersBottomSheetProps = {
  bottomSheetRef: RefObject<SheetHandle | null>;
  quizAttempt: QuizAttempt;
};

/** What the member answered in an attempt. */
export function ReviewAnswersBottomSheet({
  bottomSheetRef,
  quizAttempt,
}: ReviewAnswersBottomSheetProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <BottomSheet
      isModal
      accessibilityLabel={getTitle(quizAttempt)}
      bottomSheetRef={bottomSheetRef}
      enableDynamicSizing={false}
      topInset={top}
    >
      <BottomSheetFlatList
        data={asList(quizAttempt.questions)}
        keyExtractor={(question: QuizQuestion) => String(question.id)}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
        ListHeaderComponent={
          <View style={styles.header}>
            <Title type="secondary" textAlign="left">
              {getTitle(quizAttempt)}
            </Title>
            <QuizGrade quizAttempt={quizAttempt} />
          </View>
        }
        renderItem={({ item }: { item: QuizQuestion }) => (
          <RowBoundary record={item}>
            {() => <AnsweredQuestion question={item} shouldHideMark={quizAttempt.hide_answers} />}
          </RowBoundary>
        )}
      />
    </BottomSheet>
  );
}

function getTitle({ result, hide_answers }: QuizAttempt) {
  if (!hide_answers && result === 'passed') return `🎉 ${t('course.quiz.reviewInfo.quizPassed')}`;
  if (!hide_answers && result === 'failed') return `😔 ${t('course.quiz.reviewInfo.quizFailed')}`;
  return t('course.quiz.reviewInfo.reviewAnswers');
}

type AnsweredQuestionProps = { question: QuizQuestion; shouldHideMark: boolean };

function AnsweredQuestion({ question, shouldHideMark }: AnsweredQuestionProps) {
  const { messaging } = useTheme();
  const { correct, statement, question_type, options } = question;
  // Until somebody has graded an answer it is neither right nor wrong.
  const hasMark = !shouldHideMark && typeof correct === 'boolean';
  return (
    <View style={styles.question}>
      {hasMark && (
        <Display
          type="footnote-semibold"
          textAlign="left"
          color={correct ? messaging.green : messaging.red}
        >
          {t(correct ? 'course.quiz.reviewInfo.correct' : 'course.quiz.reviewInfo.incorrect')}
        </Display>
      )}
      <Display type="body-bold" textAlign="left">
        {statement}
      </Display>
      {(options ?? [])
        .filter(({ selected }) => selected)
        .map((option) => (
          <QuizItem
            key={option.id}
            option={option}
            isMultiSelect={question_type === 'multiple_choice'}
            isSelected
            disabled
            shouldShowDisabledState={false}
            shouldShowNeutralState
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingTop: 12, gap: 28 },
  header: { gap: 16 },
  question: { gap: 8 },
});
