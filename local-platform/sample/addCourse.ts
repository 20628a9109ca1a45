/*
 * Fills a course space with sample sections, lessons and quizzes. For each section addCourse makes
 * the lessons first and then stores the section with their ids; mediaOf and quizOf supply the
 * parts of a lesson that depend on its kind. The members must already be in the space and the
 * community, as they become the students and the people of the lesson rooms.
 */
import type { Quiz } from '../../src/data/courses/records';
import { embeds } from '../content/embeds';
import type { CommunityState, LessonRow, SpaceRow } from '../world/types';
import type { RoomWriter } from './addRooms';
import type { SampleLesson, SampleSection } from './makers/courses';
import type { Sampler } from './sampler';

/** Adds the sections and lessons of a course space; some members are halfway through. */
export function addCourse(
  sampler: Sampler,
  community: CommunityState,
  rooms: RoomWriter,
  space: SpaceRow,
  sections: SampleSection[],
) {
  const students = [...space.memberIds].map((id) => community.members.get(id)!);
  // Sections and lessons share this counter. In space 7 the first section is 7001, its two lessons
  // 7002 and 7003, and the next section 7004. More than a thousand in one space would run into the
  // ids of space 8.
  let lastId = space.id * 1000;

  const addLesson = (sample: SampleLesson, sectionId: number, drippedAt: string | null) => {
    const id = ++lastId;
    const row: LessonRow = {
      id,
      spaceId: space.id,
      sectionId,
      name: sample.name,
      drippedAt,
      needsPrevious: Boolean(sample.needsPrevious),
      allowsComments: !sample.quiz,
      roomUuid: sample.quiz ? null : rooms.lessonRoom(sample.name, id, students).uuid,
      body: sample.text ? sampler.write(community, sample.text) : null,
      ...mediaOf(sampler, sample),
      enforcesMedia: Boolean(sample.enforced),
      autocompletes: Boolean(sample.enforced),
      files: (sample.files ?? []).map((name) => sampler.attach(name)),
      ...quizOf(sampler, id, sample),
      isReviewed: Boolean(sample.isReviewed),
      completedBy: new Set(students.filter(({ id: one }) => (one + id) % 3 === 0).map((s) => s.id)),
    };
    community.lessons.push(row);
    return id;
  };

  for (const { name, inDays, lessons } of sections) {
    const id = ++lastId;
    // A negative number of days ago lies ahead: 3 becomes a moment three days from now. Missing or
    // 0 means the section is open at once.
    const drippedAt = inDays ? sampler.ago({ days: -inDays }) : null;
    const lessonIds = lessons.map((lesson) => addLesson(lesson, id, drippedAt));
    community.sections.push({ id, spaceId: space.id, name, drippedAt, lessonIds });
  }
}

function mediaOf(sampler: Sampler, { video, audio, embed }: SampleLesson) {
  const media = embed ? embeds(sampler.world)[embed]! : null;
  const file = video ?? audio;
  if (!file) return { media, mediaDuration: null };
  // The duration moves out of the metadata into a field of its own, and a file takes the place of
  // any embed.
  const { metadata, ...attachment } = sampler.attach(file);
  const { width, height, duration = null } = metadata ?? {};
  const type = audio ? 'audio' : 'video';
  return { media: { ...attachment, type, metadata: { width, height } }, mediaDuration: duration };
}

function quizOf(sampler: Sampler, lessonId: number, { quiz: questions, isReviewed }: SampleLesson) {
  if (!questions) return { quiz: null };
  const answers = new Map<number, number[]>();
  const quiz: Quiz = {
    id: lessonId * 10,
    passing_grade: 60,
    enforce_passing_grade: !isReviewed,
    questions: questions.map(({ ask, options, right = 1, cover }, index) => {
      // Question 1 of lesson 7002 is 70021 and its options are 700211, 700212 and so on. Ids stay
      // apart for up to ten questions with ten options each.
      const id = lessonId * 10 + index + 1;
      const drawn = options.map((value, place) => ({ id: id * 10 + place + 1, value }));
      answers.set(
        id,
        drawn.slice(0, right).map((option) => option.id),
      );
      const picture = cover ? sampler.attach(cover) : null;
      return {
        id,
        statement: ask,
        question_type: right > 1 ? 'multiple_choice' : 'single_choice',
        options: drawn,
        cover_media: picture && {
          image_variants: {
            thumbnail: picture.image_variants?.thumbnail ?? undefined,
            original: picture.url,
          },
        },
      };
    }),
  };
  return { quiz, answers };
}
