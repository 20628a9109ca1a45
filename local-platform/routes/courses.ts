/*
 * Serves a course space: its sections and lessons, the progress of a member, and quiz attempts.
 * Lesson routes resolve the space with visibleSpace and look for the lesson only inside it, then
 * draw works out its status for the calling member from the release date and the completedBy sets.
 * Attempts are stored as the bare responses, and drawAttempt grades them again each time one is
 * answered, so a changed answer key also changes old results.
 */
import type { CourseLesson, CourseSection, QuizAttempt } from '../../src/data/courses/records';
import { bookmarkId } from '../answers/posts';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { found, invalid } from '../server/refusal';
import type { LessonRow, QuizAttemptRow, SpaceRow } from '../world/types';
import { visibleSpace } from './spaces';

export function courseRoutes({ member: routes }: Api) {
  const path = '/v3/community/:communityId/courses/:spaceId';
  const findLesson = (call: MemberCall) => {
    const space = visibleSpace(call);
    const { lessons } = call.community;
    return found(
      lessons.find(
        ({ id, spaceId }) => spaceId === space.id && String(id) === call.params.lessonId,
      ),
    );
  };

  routes.get(`${path}/sections`, (call): CourseSection[] => {
    const space = visibleSpace(call);
    const { sections, lessons } = call.community;
    // The order of lessonIds decides the order of the lessons within a section. Each id must
    // belong to an existing lesson, because the result of the lookup is used as it is.
    return sections
      .filter(({ spaceId }) => spaceId === space.id)
      .map((section) => ({
        id: section.id,
        name: section.name,
        dripped_at: section.drippedAt,
        notify_students_enabled: true,
        lessons: section.lessonIds.map((id) =>
          draw(
            call,
            space,
            lessons.find((lesson) => lesson.id === id)!,
          ),
        ),
      }));
  });
  routes.get(`${path}/lessons/:lessonId`, (call) =>
    draw(call, visibleSpace(call), findLesson(call)),
  );
  // The spread comes last, so an id that the file itself carries would win over the signed one.
  routes.get(`${path}/lessons/:lessonId/files`, (call) =>
    page(findLesson(call).files, call.query, (file) => ({ id: file.signed_id, ...file })),
  );
  // Any status other than 'completed' takes the mark away. Since completedBy is a set, repeating a
  // call changes nothing. The mark also decides whether later lessons of the space are locked for
  // this member.
  routes.patch(`${path}/lessons/:lessonId/progress`, (call) => {
    const { completedBy } = findLesson(call);
    if (call.query.status === 'completed') completedBy.add(call.member.id);
    else completedBy.delete(call.member.id);
    return { status: call.query.status };
  });

  const attempts = '/v3/community/:communityId/quizzes/:quizId/attempts';
  routes.post(attempts, (call) => {
    const { world, community, member, params, body } = call;
    const responses = body.responses as QuizAttemptRow['responses'];
    // Only the outer shape is checked. A response to a question the quiz doesn't have is ignored
    // later, as drawAttempt starts from the questions.
    if (!Array.isArray(responses)) throw invalid('The answers are missing.');
    const row: QuizAttemptRow = {
      id: world.nextId(),
      quizId: Number(params.quizId),
      memberId: member.id,
      responses,
      createdAt: new Date().toISOString(),
    };
    // Attempts must stay in the order of their creation, because draw takes the last match as the
    // latest one.
    community.quizAttempts.push(row);
    return drawAttempt(call, row);
  });
  // The member is part of the search, so an attempt of somebody else is answered just like one
  // that doesn't exist.
  routes.get(`${attempts}/:attemptId`, (call) =>
    drawAttempt(
      call,
      found(
        call.community.quizAttempts.find(
          ({ id, memberId }) => String(id) === call.params.attemptId && memberId === call.member.id,
        ),
      ),
    ),
  );
}

function draw(call: MemberCall, space: SpaceRow, lesson: LessonRow): CourseLesson {
  const { community, member } = call;
  // The dates are compared as text, which gives the order of time as long as drippedAt has the
  // same form as toISOString. A lesson without a date counts as released.
  const isReleased = !lesson.drippedAt || lesson.drippedAt < new Date().toISOString();
  // Earlier means a smaller id in the same space, across all sections. The position in lessonIds
  // plays no part.
  const earlier = community.lessons.filter(
    ({ id, spaceId }) => spaceId === lesson.spaceId && id < lesson.id,
  );
  // With lessons 10, 11 and 12 and only 10 completed, a lesson 12 that needs the previous ones is
  // locked because of 11, while 11 is open. The first lesson has nothing before it and is never
  // locked for this reason.
  const isLocked =
    !isReleased ||
    (lesson.needsPrevious && earlier.some(({ completedBy }) => !completedBy.has(member.id)));
  // Completion is asked before the lock when the status is chosen, so a finished lesson stays
  // 'completed' even if an earlier one is reopened.
  const isCompleted = lesson.completedBy.has(member.id);
  return {
    id: lesson.id,
    name: lesson.name,
    section_id: lesson.sectionId,
    progress: { status: isCompleted ? 'completed' : isLocked ? 'locked' : 'incomplete' },
    dripped_at: lesson.drippedAt,
    needs_to_complete_previous_lesson: lesson.needsPrevious,
    lesson_label: space.lesson_label ?? null,
    is_comments_enabled: lesson.allowsComments,
    chat_room_uuid: lesson.roomUuid,
    bookmark_id: bookmarkId(call, ['lesson'], lesson.id),
    rich_text_body: lesson.body,
    featured_media: lesson.media,
    featured_media_duration: lesson.mediaDuration,
    is_featured_media_download_enabled: true,
    enforce_featured_media_completion: lesson.enforcesMedia,
    autocomplete_on_featured_media_completion: lesson.autocompletes,
    quiz: lesson.quiz,
    latest_quiz_attempt_id:
      community.quizAttempts.findLast(
        ({ quizId, memberId }) => quizId === lesson.quiz?.id && memberId === member.id,
      )?.id ?? null,
  };
}

/**
 * Grades one attempt against the lesson that holds its quiz. With isReviewed no question is
 * judged: correct stays undefined, the count of correct ones is 0 and the result is 'pending'.
 */
function drawAttempt({ community }: MemberCall, row: QuizAttemptRow): QuizAttempt {
  const { quiz, answers, isReviewed } = found(
    community.lessons.find((one) => one.quiz?.id === row.quizId),
  );
  const questions = quiz!.questions.map((question) => {
    const chosen =
      row.responses.find(({ question_id: id }) => id === question.id)?.selected_options ?? [];
    // The answer key must have an entry for each question. A question left out of the responses
    // has nothing chosen, so it is wrong unless its key is empty too.
    const right = answers!.get(question.id)!;
    return {
      ...question,
      correct: isReviewed
        ? undefined
        : right.length === chosen.length && right.every((id) => chosen.includes(id)),
      options: question.options.map((one) => ({ ...one, selected: chosen.includes(one.id) })),
    };
  });
  const correct = questions.filter((question) => question.correct).length;
  // The grade is rounded before it is compared: 2 of 3 correct give 66.67, so 67, which passes a
  // passing grade of 67. Without a passing grade the bar is 0.
  const grade = Math.round((correct / questions.length) * 100);
  return {
    id: row.id,
    result: isReviewed ? 'pending' : grade >= (quiz!.passing_grade ?? 0) ? 'passed' : 'failed',
    grade,
    correct_responses: correct,
    questions,
    hide_answers: false,
    created_at: row.createdAt,
  };
}
