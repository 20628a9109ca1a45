/*
 * Runs useAttendance against a mocked platform and checks what a press on the RSVP button sends,
 * shows and opens. setUp arranges the server's replies, renders the hook and returns helpers:
 * press answers, sent lists the methods of attendance requests and isLoading reads the state of
 * post 1. Navigation, action sheet, alert and toast are replaced by mocks, through which the tests
 * see what the member is asked or told.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';

import { queryClient } from '@/api/query/queryClient';
import { activeTabAtom } from '@/data/home/homeAtoms';
import { HOME_KEY } from '@/data/home/keys';
import type { Post } from '@/data/posts/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useAttendance } from './useAttendance';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
const mockAsk = jest.fn();
jest.mock('@/components/sheets/useCustomActionSheet', () => ({
  useCustomActionSheet: () => ({ showActionSheet: mockAsk }),
}));
const mockAlert = jest.fn();
jest.mock('@/device/alert/alert', () => ({
  // jest.mock is hoisted above the constants, so the mock may only be read when showAlert is
  // called, not when the factory runs.
  showAlert: (...args: unknown[]) => mockAlert(...args),
}));
const mockToast = jest.fn();
jest.mock('@/device/toast/showToast', () => ({ showToast: (text: string) => mockToast(text) }));

afterEach(() => jest.clearAllMocks());

/**
 * A post with these fields is a paid event, and '/checkout' is the address looked for in the call
 * to PaywallScreen.
 */
const paywall_attributes = { amount: 900, currency_code: 'USD', checkout_url: '/checkout' };

async function setUp(
  fields: Partial<Post>,
  answer: Partial<Post> = { rsvp_status: 'yes' },
  /** What has changed since the app read it. */
  news: Partial<Post> = {},
) {
  const platform = await signInToPlatform();
  await platform.fail({ path: 'event_attendees', status: 200, body: answer });
  const post = { id: 1, space: { id: 2 }, ...fields } as Post;
  // The hook holds the post made from fields, while a fresh read returns it with news laid over
  // it.
  await platform.fail({ path: '/spaces/2/posts/1', status: 200, body: { ...post, ...news } });
  const { result } = renderHook(() => ({ ...useAttendance(post), communityId: useCommunityId() }), {
    wrapper: InApp,
  });
  await waitFor(() => expect(result.current.communityId).toBeGreaterThan(0));
  const sheet = { present: jest.fn() };
  // Takes out the requests made so far, so that sent reports only those of a press.
  await platform.takeRequests();
  return {
    platform,
    communityId: result.current.communityId,
    sheet,
    press: (isDismissing = false) =>
      act(async () => {
        await result.current.onRSVPPress({
          isDismissing,
          bottomSheetRef: { current: sheet as never },
        });
      }),
    isLoading: () => result.current.loadingStates[1],
    sent: async () =>
      (await platform.takeRequests())
        .filter(({ path }) => path.includes('event_attendees'))
        .map(({ method }) => method),
  };
}

// POST announces the member and DELETE withdraws them; none of these cases leads to the paywall.
// That includes the declined paid event, because the reply counts the member as going; in the next
// table the reply to such a member is null, and they have to pay.
test.each<[string, Partial<Post>, boolean, string]>([
  ['a free event', {}, false, 'POST'],
  ['a free event that the member attends', { rsvp_status: 'yes' }, true, 'DELETE'],
  [
    'a paid event that the member declined',
    { rsvp_status: 'no', paywall_attributes },
    false,
    'POST',
  ],
  [
    'an invitation that is declined',
    { invited_attendee: true, paywall_attributes },
    true,
    'DELETE',
  ],
])('%s', async (_name, post, isDismissing, method) => {
  const { press, sent } = await setUp(post);
  await press(isDismissing);
  expect(await sent()).toEqual([method]);
  expect(mockNavigate).not.toHaveBeenCalled();
});

test.each<[string, Partial<Post>, Partial<Post>]>([
  ['somebody new', {}, { rsvp_status: null }],
  ['somebody who counts as going before they have paid', {}, { rsvp_status: 'yes' }],
  ['somebody of whom the answer tells nothing', {}, {}],
  ['somebody who declined before', { rsvp_status: 'no' }, { rsvp_status: null }],
  ['somebody invited', { invited_attendee: true }, { rsvp_status: null }],
])('%s pays before they are thanked for coming', async (_name, post, answer) => {
  const { press, sheet, sent } = await setUp({ ...post, paywall_attributes }, answer);
  await press();
  expect(await sent()).toEqual(['POST']);
  expect(sheet.present).not.toHaveBeenCalled();
  expect(mockNavigate.mock.calls).toEqual([
    ['PaywallScreen', expect.objectContaining({ url: '/checkout' })],
  ]);
});

test('who counts as going can pay also when the event is not to be had again', async () => {
  const { platform, press } = await setUp({ paywall_attributes });
  await platform.control('recover', {});
  await platform.fail({ path: 'event_attendees', status: 200, body: { rsvp_status: 'yes' } });
  const path = '/spaces/2/posts/1';
  // Serves one read of the post, without its paywall; further reads meet the 500. The checkout
  // address can then only come from the post that the hook was given.
  await platform.fail({ path, times: 1, status: 200, body: { id: 1 } });
  await platform.fail({ path, status: 500 });
  await press();
  // The checkout takes what it is told of later for a payment.
  const post = expect.objectContaining({ id: 1, rsvp_status: 'yes' });
  expect(mockNavigate.mock.calls).toEqual([
    ['PaywallScreen', expect.objectContaining({ url: '/checkout', post })],
  ]);
  expect(mockToast).not.toHaveBeenCalled();
});

test('whoever has paid elsewhere is offered no second ticket', async () => {
  const ticket = { rsvp_status: 'yes' } as const;
  // The hook's post knows of no ticket, but the fresh one says 'yes'; the press must notice this
  // before it sends a POST.
  const { press, sheet, sent } = await setUp({ paywall_attributes }, ticket, ticket);
  await press();
  expect(await sent()).toEqual([]);
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(sheet.present).toHaveBeenCalledTimes(1);
});

test('only who has a place is thanked for coming', async () => {
  const { platform, press, sheet, isLoading } = await setUp({});
  await press();
  expect(sheet.present).toHaveBeenCalledTimes(1);

  await platform.control('recover', {});
  await platform.fail({ path: 'event_attendees', status: 422 });
  await press();
  // Still 1 from the first press: the 422 adds a toast, but no second sheet.
  expect(sheet.present).toHaveBeenCalledTimes(1);
  expect(mockToast).toHaveBeenCalledTimes(1);
  expect(isLoading()).toBe(false);
});

test('a feed that was asked for before knows who goes', async () => {
  const { press, communityId } = await setUp({});
  const key = [HOME_KEY, communityId, undefined];
  let answer = () => {};
  const refresh = queryClient.fetchQuery({
    queryKey: key,
    // Holds the reply back until answer is called, and that reply knows nothing of rsvp_status.
    queryFn: () => new Promise((resolve) => (answer = () => resolve([{ id: 1 }]))),
  });
  // The press finishes while the list is still on its way, so the older reply arrives last and
  // must not wipe out 'yes'.
  await press();
  answer();
  await act(() => refresh);
  expect(queryClient.getQueryData(key)).toEqual([{ id: 1, rsvp_status: 'yes' }]);
});

test('nobody is thanked over another tab of the home screen', async () => {
  const { press, sheet } = await setUp({});
  // Not awaited yet, so that the tab changes while the answer is under way.
  const answered = press();
  const store = getDefaultStore();
  const former = store.get(activeTabAtom);
  store.set(activeTabAtom, { key: 'members', kind: 'members', name: 'Members' });
  await answered;
  expect(sheet.present).not.toHaveBeenCalled();
  // The default store is shared by the tests, so the former tab has to come back.
  store.set(activeTabAtom, former);
});

test('whoever leaves a paid event is asked first', async () => {
  const { press, sent, isLoading } = await setUp({ rsvp_status: 'yes', paywall_attributes });
  await press(true);
  expect(await sent()).toEqual([]);
  expect(isLoading()).toBe(true);
  // The alert's third argument is its list of buttons, with cancel first; the button keeps loading
  // until that is pressed.
  const [cancel] = mockAlert.mock.lastCall[2];
  act(() => void cancel.onPress());
  expect(isLoading()).toBe(false);
});

test('whoever gives up one of few places is asked first, however many were left', async () => {
  const event = (rsvp_limit?: number) => ({
    rsvp_status: 'yes' as const,
    event_setting_attributes: { starts_at: '', ends_at: '', rsvp_limit, rsvp_count: 11 },
  });
  // A limit of 12 with 11 taken leaves one place, so the member is asked; the event without a
  // limit below is left at once.
  const { press, sent } = await setUp(event(12));
  await press(true);
  expect(await sent()).toEqual([]);
  // The sheet's callback gets the index of the chosen option; 0 goes through with leaving.
  const [, answer] = mockAsk.mock.lastCall;
  await act(async () => answer(0));
  await waitFor(async () => expect(await sent()).toEqual(['DELETE']));

  const roomy = await setUp(event());
  await roomy.press(true);
  expect(await roomy.sent()).toEqual(['DELETE']);
});
