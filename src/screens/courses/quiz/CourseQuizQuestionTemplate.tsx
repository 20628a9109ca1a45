import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { asList } from '@/api/query/asList';
import { column } from '@/components/containers/column';
import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { QuizItem } from '@/components/inputs/QuizItem';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';
import { getOpenQuestions } from '@/data/courses/openQuestions';
import type { QuizQuestion, QuizResponse } from '@/data/courses/records';

import { QuestionFooter } from './QuestionFooter';
import { useFade } from './useFade';

type CourseQuizQuestionTemplateProps = {
  questions: QuizQuestion[];
  questionIndex: number;
  /** The answers that are kept already; they can't be changed. */
  quizProgress: QuizResponse[];
  isLoadingSubmitQuizAttempt: boolean;
  /** Also on the last question, while another one is open. */
  onPressNext: (questionIndex: number, selectedOptions: number[]) => void;
  onPressPrevious: () => void;
  onPressSubmit: (selectedOptions: number[]) => void;
};

export function CourseQuizQuestionTemplate({
  questions,
  questionIndex,
  quizProgress,
  isLoadingSubmitQuizAttempt,
  onPressNext,
  onPressPrevious,
  onPressSubmit,
}: CourseQuizQuestionTemplateProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { fadeStyle, fadeOut } = useFade(questionIndex);
  const [chosen, setChosen] = useState<number[]>([]);

  const question = questions[questionIndex]!;
  const answer = quizProgress.find(({ question_id }) => question_id === question.id);
  const selection = answer?.selected_options ?? chosen;
  const isLast = questionIndex === questions.length - 1;
  const isOnlyOpen = getOpenQuestions(questions, quizProgress).every(
    ({ id }) => id === question.id,
  );

  const move = (go: () => void) =>
    fadeOut(() => {
      setChosen([]);
      go();
    });

  const isMultiSelect = question.question_type === 'multiple_choice';
  const choose = (id: number) => {
    if (!isMultiSelect) setChosen([id]);
    else if (chosen.includes(id)) setChosen(chosen.filter((one) => one !== id));
    else setChosen([...chosen, id]);
  };

  return (
    <View style={[styles.page, { backgroundColor: background.primary }]}>
      <Animated.ScrollView
        style={fadeStyle}
        contentContainerStyle={[column, styles.content, { paddingBottom: FOOTER_HEIGHT + bottom }]}
      >
        <QuestionCover question={question} />
        <Title type="tertiary" textAlign="left">
          {question.statement}
        </Title>
        {asList(question.options).map(({ id, value }) => {
          const isSelected = selection.includes(Number(id));
          return (
            <QuizItem
              key={id}
              option={{ id, value }}
              isMultiSelect={isMultiSelect}
              isSelected={isSelected}
              disabled={
                Boolean(answer) || isLoadingSubmitQuizAttempt || (isSelected && !isMultiSelect)
              }
              shouldShowDisabledState={Boolean(answer)}
              onPress={() => choose(Number(id))}
            />
          );
        })}
      </Animated.ScrollView>
      <QuestionFooter
        number={questionIndex + 1}
        count={questions.length}
        isAnswered={Boolean(answer)}
        isDisabled={selection.length === 0}
        isLoading={isLoadingSubmitQuizAttempt}
        onPressPrevious={() => move(onPressPrevious)}
        onPressPrimary={() => {
          if (isLast && isOnlyOpen) onPressSubmit(selection);
          else move(() => onPressNext(questionIndex, selection));
        }}
      />
    </View>
  );
}

function QuestionCover({ question: { cover_media } }: { question: QuizQuestion }) {
  const pictures = cover_media?.image_variants;
  if (!pictures) return null;
  return (
    <FlexibleCoverImage
      source={{ uri: pictures.original }}
      smallSource={{ uri: pictures.thumbnail }}
      // On a tablet the question has to stay in view.
      maxHeight={320}
    />
  );
}

/** Kept free below the options, so that the footer hides none of them. */
const FOOTER_HEIGHT = 116;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 20 },
});
