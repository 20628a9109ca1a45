/*
 * Tests polls at two levels. The first tests draw Poll with the shared query client against a
 * mocked fetchRequest that keeps one vote, so a tap runs through the data hook to a request and
 * back into the row. The later ones draw PollCard alone with changed data and read its note and
 * percentages. Both start from the same poll. Timers are faked for each test, which lets the undo
 * window run out at once.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { PollData } from '@/data/polls/records';
import { showToast } from '@/device/toast/showToast';

import { Poll } from './Poll';
import { PollCard } from './PollCard';

// The real menu asks for a navigation object, which these tests do not provide.
jest.mock('./PollDropdown', () => ({ PollDropdown: () => null }));
jest.mock('@/api/fetchRequest');
jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/toast/showToast');
jest.mock('@/device/haptics/haptics', () => ({ playHaptic: jest.fn() }));
jest.mock('@/data/session/CommunityContext', () => ({
  useCommunityContext: () => ({ currentCommunity: { id: 4 } }),
}));
// Member 7 is not the poll's creator, who is member 1, so Poll is tested with an ordinary member's
// rights.
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({ currentCommunityMember: { id: 7 } }),
}));

/**
 * Without a closing time and detailed results, the poll stays open and its rows show no
 * percentages.
 */
const poll: PollData = {
  id: 9,
  title: 'Which glaze?',
  allow_members_to_view_results: false,
  community_member_id: 1,
  poll_options: [
    { id: 1, value: 'Celadon' },
    { id: 2, value: 'Tenmoku' },
  ],
  results: { total_responses: 3 },
};

/** A server that keeps the member's answer. */
function startServer() {
  // Tests set refusal or losesAnswer to make requests fail, and read vote and requests to see what
  // arrived. Reads of the poll are not logged.
  const server = {
    vote: null as number | null,
    refusal: '',
    losesAnswer: false,
    requests: [] as string[],
  };
  jest.mocked(fetchRequest).mockImplementation(async (url, { method = 'GET', body } = {}) => {
    if (method === 'GET') return { ...poll, community_member_response_option_id: server.vote };
    // A DELETE has no body, and join writes undefined as nothing, which explains the space at the
    // end of the expected text.
    server.requests.push([method, new URL(url).pathname.replace(/.*\/v3/, ''), body].join(' '));
    // This order tells the two failures apart: a refusal throws before the vote changes, a lost
    // answer after it has been stored.
    if (server.refusal) throw new Error(server.refusal);
    server.vote = method === 'POST' ? JSON.parse(body ?? '').poll_option_id : null;
    if (server.losesAnswer) throw new Error('Request failed.');
    return {};
  });
  return server;
}

async function showPoll() {
  renderWithTheme(
    <QueryClientProvider client={queryClient}>
      <Poll tnode={{ attributes: { sgid: 'glaze' } }} />
    </QueryClientProvider>,
  );
  await screen.findByText('Celadon');
}

/**
 * The name is the bare option text because this poll hides its percentages; otherwise the share
 * would be part of it.
 */
const isVotedFor = (name: string) => {
  const { checked, disabled } = screen.getByRole('radio', { name }).props.accessibilityState;
  return { checked, disabled };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The tests share this client, so a cached poll would carry one test's vote into the next.
  queryClient.clear();
  jest.clearAllMocks();
  jest.useRealTimers();
});

test('a vote counts once and can be undone for a while', async () => {
  const server = startServer();
  await showPoll();
  // The second tap meets a disabled row, so the server must still hold option 1 and not 2.
  const vote = async () => {
    fireEvent.press(screen.getByText('Celadon'));
    await waitFor(() => expect(isVotedFor('Celadon')).toEqual({ checked: true, disabled: true }));
    fireEvent.press(screen.getByText('Tenmoku'));
    await waitFor(() => expect(server.vote).toBe(1));
  };

  await vote();
  fireEvent.press(screen.getByText('Undo'));
  await waitFor(() => expect(isVotedFor('Celadon')).toEqual({ checked: false, disabled: false }));
  expect(screen.queryByText('Undo')).toBeNull();
  const path = '/community/4/polls/9/poll_response';
  // Four taps so far, yet two requests: the tap on Tenmoku sent nothing.
  expect(server.requests).toEqual([`POST ${path} {"poll_option_id":1}`, `DELETE ${path} `]);

  await vote();
  // This is the full length of the undo window. The offer goes, but the vote stays.
  act(() => jest.advanceTimersByTime(15_000));
  expect(screen.queryByText('Undo')).toBeNull();
  expect(isVotedFor('Celadon')).toEqual({ checked: true, disabled: true });
});

// The undo withdraws its offer as it is pressed, and the new vote makes another. The answer to the
// first undo, coming late, must not take that one away.
test('who votes anew before the undo is answered can undo that, too', async () => {
  const server = startServer();
  await showPoll();
  fireEvent.press(screen.getByText('Celadon'));
  await waitFor(() => expect(server.vote).toBe(1));
  fireEvent.press(screen.getByText('Undo'));
  await waitFor(() => expect(isVotedFor('Celadon')).toEqual({ checked: false, disabled: false }));
  fireEvent.press(screen.getByText('Tenmoku'));
  await waitFor(() => expect(server.vote).toBe(2));
  expect(screen.getByText('Undo')).toBeVisible();
});

// The server stores the vote and then throws. Poll leaves the undo window open after a failed
// vote, so the link is there once the row turns out checked.
test('a vote that counts can be undone although its answer was lost', async () => {
  startServer().losesAnswer = true;
  await showPoll();
  fireEvent.press(screen.getByText('Celadon'));
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  await waitFor(() => expect(isVotedFor('Celadon')).toEqual({ checked: true, disabled: true }));
  expect(screen.getByText('Undo')).toBeVisible();
});

test('two quick taps are one vote', async () => {
  const server = startServer();
  await showPoll();
  fireEvent.press(screen.getByText('Celadon'));
  fireEvent.press(screen.getByText('Tenmoku'));
  await waitFor(() => expect(isVotedFor('Celadon')).toEqual({ checked: true, disabled: true }));
  // Lets waiting promises settle, so that a belated second request would be counted too.
  await act(async () => {});
  expect([server.vote, server.requests.length]).toEqual([1, 1]);
});

test('a refused vote is taken back and said', async () => {
  startServer().refusal = 'This poll has ended.';
  await showPoll();
  fireEvent.press(screen.getByText('Tenmoku'));
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('This poll has ended.'));
  // The undo window is still open here; the link goes because the poll no longer holds an answer.
  await waitFor(() => expect(screen.queryByText('Undo')).toBeNull());
  expect(isVotedFor('Tenmoku')).toEqual({ checked: false, disabled: false });
});

/**
 * No onUndo is passed, so the footer consists of the note or is not drawn.
 */
const drawCard = (changes: Partial<PollData>, isCreator = false) =>
  renderWithTheme(
    <PollCard poll={{ ...poll, ...changes }} isCreator={isCreator} onVote={jest.fn()} />,
  );

const HOUR_MS = 3_600_000;
/**
 * The times are taken as the table is built, before the tests run. Slightly less than 48 hours are
 * left when the card is drawn, and it still has to say 2 days.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR_MS).toISOString();

test.each([
  ['nothing to say', {}, false, undefined],
  ['its creator', {}, true, '3 votes'],
  ['results for everybody', { allow_members_to_view_results: true }, false, '3 votes'],
  ['a single vote', { results: { total_responses: 1 } }, true, '1 vote'],
  ['a running poll', { closes_at: inHours(48) }, false, '2\u00a0days left'],
  ['an ended poll', { closes_at: inHours(-1) }, false, '3 votes • Poll ended'],
])('the note below: %s', (_case, changes, isCreator, note) => {
  drawCard(changes, isCreator);
  expect(screen.queryByLabelText(/^Footer Note/)?.props.children).toBe(note);
});

// An option that the list leaves out shows 0%, as Tenmoku does in the second case.
test.each([
  [undefined, []],
  [[{ poll_option_id: 1, percentage: 66.49, responses: 2 }], [' 66%', ' 0%']],
  [[], [' 0%', ' 0%']],
])('the results %j show as %j', (detailed_results, texts) => {
  drawCard({ results: { detailed_results } });
  expect(screen.queryAllByText(/%/).map(({ props }) => props.children)).toEqual(texts);
});
