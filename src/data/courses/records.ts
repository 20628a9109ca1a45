import type { Attachment, EmbedRecord, RichTextBody } from '@/data/richText/records';

/** Sections and their lessons come in course order. */
export type CourseSection = {
  id: number;
  name: string;
  /** Release time; one that has not passed yet makes the section "dripped". */
  dripped_at?: string | null;
  notify_students_enabled?: boolean;
  lessons: CourseLesson[];
};

export type LessonProgress = { status: 'completed' | 'incomplete' | 'locked' };

/** In a section's list a lesson carries at least `id`, `name`, its media's duration and progress. */
export type CourseLesson = {
  id: number;
  name: string;
  section_id?: number;
  progress: LessonProgress;
  dripped_at?: string | null;
  needs_to_complete_previous_lesson?: boolean;
  lesson_label?: { singular: string; plural: string } | null;
  is_comments_enabled?: boolean;
  chat_room_uuid?: string | null;
  bookmark_id?: number | null;
  rich_text_body?: RichTextBody | null;
  featured_media?: FeaturedMedia | null;
  /** Seconds; 0 or null without timed media. */
  featured_media_duration?: number | null;
  is_featured_media_download_enabled?: boolean;
  enforce_featured_media_completion?: boolean;
  autocomplete_on_featured_media_completion?: boolean;
  quiz?: Quiz | null;
  latest_quiz_attempt_id?: number | null;
};

export type FeaturedMedia = Partial<Omit<Attachment, 'type' | 'metadata' | 'url'>> &
  EmbedRecord & { type?: string };

export type Quiz = {
  id: number;
  questions: QuizQuestion[];
  description?: RichTextBody | null;
  passing_grade?: number;
  enforce_passing_grade?: boolean;
};

export type QuizQuestion = {
  id: number;
  statement: string;
  /** "multiple_choice" allows several options, any other value exactly one. */
  question_type: string;
  options: QuizOption[];
  cover_media?: { image_variants?: { thumbnail?: string; original?: string } } | null;
  /** Only in an attempt's copy of the question. */
  correct?: boolean;
};

type QuizOption = {
  id: number;
  value: string;
  /** Only in an attempt's copy: the member chose it. */
  selected?: boolean;
};

export type QuizResponse = { question_id: number; selected_options: number[] };

export type QuizAttempt = {
  id: number;
  result: 'passed' | 'failed' | 'pending';
  /** Both wait for the review. */
  grade?: number | null;
  correct_responses?: number | null;
  questions: QuizQuestion[];
  hide_answers: boolean;
  created_at: string;
};

export type LessonFile = Pick<Attachment, 'url' | 'filename' | 'content_type' | 'byte_size'> & {
  id: number;
};
