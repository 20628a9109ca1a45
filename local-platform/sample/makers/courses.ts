/**
 * Lays out two sample courses as sections, which hold lessons, which hold whatever they need of
 * text, media, files and quizzes. Apart from the name everything in a lesson is optional, so a
 * lesson can be nothing but a quiz or an embed. The order of the arrays is the order of the
 * course, and some lessons depend on the one before them.
 */
export type SampleLesson = {
  name: string;
  /**
   * Written in the notation of readDocument, with lists and image lines, so these have to start at
   * the left edge of the template string.
   */
  text?: string;
  video?: string;
  audio?: string;
  /** Something that the embed service knows by this name. */
  embed?: string;
  /**
   * Paths within the media folder, in the form that sampleFile takes.
   */
  files?: string[];
  /** The member has to watch the video first. */
  enforced?: boolean;
  /**
   * Means the lesson just above in the array: "Check yourself" comes after the one about the
   * radio, and moving either changes what has to be done first.
   */
  needsPrevious?: boolean;
  /**
   * The correct options have to come first. With right at 2, the cutting list and the pencil count
   * and the kettle does not.
   */
  quiz?: SampleQuestion[];
  /** Somebody grades the quiz by hand, later. */
  isReviewed?: boolean;
};

/** The first options, as many as `right`, are the correct ones. */
export type SampleQuestion = { ask: string; options: string[]; right?: number; cover?: string };

/**
 * One section sets inDays, "The seat" with 6; the others leave it out.
 */
export type SampleSection = { name: string; inDays?: number; lessons: SampleLesson[] };

export const chairSections: SampleSection[] = [
  {
    name: 'Before you cut',
    lessons: [
      {
        name: 'A tour of the bench',
        video: 'videos/bench-tour.mp4',
        text: 'Get comfortable. This lesson shows **where everything lives**, including the plasters.',
      },
      {
        name: 'Choosing the tree',
        text: `Green wood is patient with beginners. Look for:

- straight bark, no twist
- a trunk as thick as your thigh
- somebody who lets you take it

!image photos/hills.webp`,
      },
      {
        name: 'The cutting list',
        text: 'Print it, fold it, keep it in your pocket. You will look at it *forty times*.',
        files: ['documents/cutting-list.pdf', 'photos/chair.webp'],
      },
    ],
  },
  {
    name: 'Legs and spindles',
    lessons: [
      {
        name: 'Splitting straight',
        video: 'videos/harbour-walk.mp4',
        enforced: true,
        text: 'Let the wood decide where it opens. You only choose when.',
      },
      {
        name: 'What the radio taught me',
        audio: 'sounds/workshop-radio.mp3',
        text: 'A short listening break about rhythm at the shaving horse.',
      },
      {
        name: 'Check yourself',
        needsPrevious: true,
        quiz: [
          {
            ask: 'Which way do you split a log?',
            options: ['Along the grain', 'Across the grain', 'Whichever way it falls'],
          },
          {
            ask: 'What belongs in your pocket?',
            options: ['The cutting list', 'A pencil', 'The kettle'],
            right: 2,
            cover: 'photos/bag.webp',
          },
          {
            ask: 'How many legs does your first chair have?',
            options: ['Four', 'Three, by surprise', 'It depends on Ben'],
          },
        ],
      },
    ],
  },
  {
    name: 'The seat',
    inDays: 6,
    lessons: [
      { name: 'Carving for a real person', text: 'Sit in plaster, or ask a friend to.' },
      { name: 'First sitting', text: 'Bring a cushion. For your pride.' },
    ],
  },
];

/**
 * "When to fire" is enforced but has an embed in place of a video file, so code that handles
 * enforced cannot look at video alone. In the reviewed quiz right equals the number of options, so
 * no choice is wrong and the grading is left to a person.
 */
export const glazeSections: SampleSection[] = [
  {
    name: 'Three ingredients',
    lessons: [
      { name: 'Glass, flux, glue', text: 'Everything else is seasoning.' },
      { name: 'Your first test tile', text: 'Make **five**. You will drop two.' },
      { name: 'When to fire', embed: 'timetable', enforced: true },
      {
        name: 'In your own words',
        isReviewed: true,
        quiz: [{ ask: 'What is a glaze?', options: ['Glass', 'Paint', 'Trouble'], right: 3 }],
      },
    ],
  },
];
