/*
 * Lists the community's written events as data and gives the shape that generated weekly evenings
 * share with them. Times are offsets in hours from the present, so the mix of past, running and
 * coming events stays the same whenever the community is built. The builder turns each entry into
 * a post, works out start and end, and fills the placeholders in two of the address fields.
 */
import type { EventPaywall, EventSetting } from '../../../src/data/posts/records';

/**
 * Both the written and the generated events use this shape, so a new required field has to be set
 * in the weekly evenings too.
 */
export type SampleEvent = {
  by: string;
  title: string;
  text: string;
  cover?: string;
  /** Hours from now to the start; negative for past events. */
  in: number;
  /**
   * Length in hours, fractions allowed; the end is the start plus this.
   */
  hours: number;
  /**
   * How many people are drawn at random, on top of those named in going.
   */
  attendees: number;
  /**
   * Partial because start and end are left out here and computed from the offsets.
   */
  setting: Partial<EventSetting>;
  /**
   * Lacks the checkout address, which depends on the post's id and is added once the post exists.
   */
  paywall?: Omit<EventPaywall, 'checkout_url'>;
  /** These people were invited or said yes by name. */
  invited?: string[];
  going?: string[];
  repeats?: boolean;
};

/**
 * Shared by the events held on site, which spread it and add their own fields. The place is itself
 * a JSON string inside the setting, so readers have to parse it.
 */
const loft = {
  location_type: 'in_person',
  in_person_location: JSON.stringify({
    name: 'Makers Loft',
    formatted_address: 'Rua das Ferramentas 12, 1200 Lisbon',
    url: 'https://maps.example/makers-loft',
  }),
} satisfies Partial<EventSetting>;

/**
 * Covers the different kinds: in person, live, virtual, undecided place, paid, limited, repeating
 * and past with a recording. The {web} and {media} marks are filled only in the virtual and
 * recording addresses, so they would stay as they are in a confirmation link. The kiln event has
 * to stay in step with the live room, which also began half an hour ago.
 */
export const makersEvents: SampleEvent[] = [
  {
    by: 'ben',
    title: 'Spoon carving on the steps',
    text: 'Bring a knife if you have one, a plaster if you don’t. I’ll bring the wood and **the long bench**.',
    cover: 'photos/tools.webp',
    in: 26,
    hours: 3,
    attendees: 17,
    going: ['ana'],
    setting: {
      ...loft,
      confirmation_message_title: 'See you on the steps',
      confirmation_message_description: 'Wear shoes that may meet a spoon.',
      confirmation_message_button_title: 'What to bring',
      confirmation_message_button_link: 'https://makers.example/spoons',
    },
  },
  {
    by: 'chiara',
    title: 'Kiln opening, live',
    text: 'We open Beatrice together and pretend to be calm.',
    cover: 'photos/kiln.webp',
    in: -0.5,
    hours: 2,
    attendees: 23,
    setting: { location_type: 'live_stream', virtual_location_url: '{web}/live/kiln-opening' },
  },
  {
    by: 'ana',
    title: 'Open Loft night',
    text: 'Soup, noise, people showing what they made. Nobody has to speak, everybody does.',
    cover: 'photos/night.webp',
    in: 74,
    hours: 4,
    attendees: 38,
    invited: ['ben', 'hana'],
    repeats: true,
    setting: { ...loft, hide_location_from_non_attendees: true },
  },
  {
    by: 'freya',
    title: 'Bind your first book',
    text: 'Small group, big table. You go home with a notebook and glue on your elbow.',
    cover: 'photos/books.webp',
    in: 170,
    hours: 3,
    attendees: 8,
    paywall: { amount: 2500, currency_code: 'eur' },
    setting: { ...loft, rsvp_limit: 10 },
  },
  {
    by: 'dev',
    title: 'Soldering for the nervous',
    text: 'Online, slow, and with a lot of pausing.',
    in: 220,
    hours: 1.5,
    attendees: 12,
    setting: { location_type: 'virtual', virtual_location_url: 'https://meet.example/soldering' },
  },
  {
    by: 'lucia',
    title: 'Lamp evening',
    text: 'Twelve seats, twelve lamps. There is a waiting list, and cake.',
    cover: 'photos/lamp.webp',
    in: 310,
    hours: 3,
    attendees: 12,
    setting: { ...loft, rsvp_limit: 12 },
  },
  {
    by: 'ana',
    title: 'Summer picnic',
    text: 'Place to be found. Date is firm, weather is not.',
    cover: 'photos/hills.webp',
    in: 700,
    hours: 6,
    attendees: 31,
    setting: { location_type: 'tbd', rsvp_disabled: true },
  },
  {
    by: 'ben',
    title: 'Chairs, a conversation',
    text: 'An hour about why four legs are three problems. The recording is below.',
    cover: 'photos/chair.webp',
    in: -200,
    hours: 1,
    attendees: 29,
    setting: {
      location_type: 'live_stream',
      live_stream_recording_url: '{media}/videos/bench-tour.mp4',
    },
  },
  {
    by: 'elif',
    title: 'Dye day in the yard',
    text: 'Bring something white that may come home yellow.',
    cover: 'photos/yarn.webp',
    in: -520,
    hours: 5,
    attendees: 21,
    setting: loft,
  },
];

/** Weekly evenings of the past year fill the list of past events. */
export const weeklyTitles = ['Open Loft night', 'Quiet sanding hour', 'Repair café', 'Tool swap'];
