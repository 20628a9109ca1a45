import type { PollData } from '@/data/polls/records';

const DAY_MS = 24 * 60 * 60 * 1000;
export const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

const glazes = ['Celadon', 'Tenmoku', 'Shino'].map((value, index) => ({ id: index + 1, value }));

export const openPoll: PollData = {
  id: 1,
  title: 'Which glaze do we mix first?',
  closes_at: inDays(3),
  allow_members_to_view_results: true,
  community_member_id: 7,
  poll_options: glazes,
  results: { total_responses: 12 },
};

const detailed_results = [
  { poll_option_id: 1, percentage: 58.33, responses: 7 },
  { poll_option_id: 2, percentage: 33.5, responses: 4 },
  { poll_option_id: 3, percentage: 0, responses: 0 },
];
export const withResults = { ...openPoll, results: { total_responses: 12, detailed_results } };

export const longTexts: PollData = {
  ...withResults,
  title:
    'The kiln has room for one more firing before the holidays. What shall we fill it with, given that the last one cracked half of the tall jars?',
  community_member_response_option_id: 2,
  poll_options: [
    { id: 1, value: 'Everything that still stands on the shelf by the window, whoever made it' },
    { id: 2, value: 'Donaudampfschifffahrtsgesellschaftskapitänsmützen' },
    ...Array.from({ length: 8 }, (_, index) => ({ id: index + 3, value: `Shelf ${index + 3}` })),
  ],
};
