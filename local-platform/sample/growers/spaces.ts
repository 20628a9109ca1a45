/*
 * Describes the growers' spaces for addSpaces, which turns each entry into a row. No entry has an
 * only list, so all active members of the community are in every space.
 */
import type { SampleSpace } from '../makers/spaces';

const open = { is_private: false, show_in_spaces_segment: true } as const;

/**
 * The order sets the ids: in community 2, balcony becomes 201 and shed 205, so a new entry belongs
 * at the end if the others are to keep theirs. Using satisfies checks the entries but keeps their
 * keys, which lets createGrowers write spaces.balcony with the type checked.
 */
export const growersSpaces = {
  balcony: {
    ...open,
    name: 'Balcony talk',
    slug: 'balcony-talk',
    emoji: '🌿',
    space_type: 'basic',
    display_view: 'feed',
    space_group_name: 'Grow',
  },
  horta: {
    ...open,
    name: 'Horta em português',
    slug: 'horta-em-portugues',
    emoji: '🍅',
    space_type: 'basic',
    display_view: 'feed',
    space_group_name: 'Grow',
  },
  harvest: {
    ...open,
    name: 'Harvest table',
    slug: 'harvest-table',
    emoji: '🧺',
    space_type: 'image',
    display_view: 'feed',
    space_group_name: 'Grow',
  },
  swaps: {
    ...open,
    name: 'Seed swaps',
    slug: 'seed-swaps',
    emoji: '🌱',
    space_type: 'event',
    display_view: 'list',
    space_group_name: 'Meet',
  },
  shed: {
    ...open,
    name: 'The shed',
    slug: 'the-shed',
    emoji: '🪴',
    space_type: 'chat',
    space_group_name: 'Meet',
    chat_room_description: 'Slugs, frost and other emergencies.',
  },
} satisfies Record<string, SampleSpace>;
