/*
 * Runs the header together with the real space provider and a real store, and reads the resulting
 * filters from the atom. Presses and typed text go in through accessibility labels, so the tests
 * also fix those labels. Navigation, the session, the tag sheet, haptics and the picker's sheet
 * are replaced, and fake timers control the typing pause.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactElement } from 'react';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { memberDirectoryFiltersAtom } from '@/data/members/directoryFilters';
import type { Space } from '@/data/spaces/records';

import { MemberListHeader } from './MemberListHeader';
import { SpaceFilterProvider } from './SpaceFilterProvider';

/**
 * Factories given to `jest.mock` are hoisted and may only refer to outer variables whose names
 * begin with "mock". This one is read when the hook runs, so a test can set it before rendering.
 */
let mockIsAdmin = false;
/**
 * One object for all renders: the header's effect depends on the identity of `selectedMemberTags`,
 * and a fresh array each time would set the filters off again after each render.
 */
const mockTags = { selectedMemberTags: [], updateSelectedMemberTags: jest.fn() };
// The real hook needs a surrounding navigator. With this stub, what happens on leaving the screen
// is not exercised.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));
jest.mock('@/data/session/CommunityMemberContext', () => ({
  useCommunityMemberContext: () => ({ isAdmin: mockIsAdmin }),
}));
jest.mock('../tags/MemberTagsBottomSheetProvider', () => ({
  useMemberTagsBottomSheet: () => mockTags,
}));
jest.mock('@/device/haptics/haptics', () => ({ playHaptic: jest.fn() }));
// The sheet's library has no part in this; its options stand below the filters.
jest.mock('@/components/sheets/PickerSheet', () => ({
  // Options are drawn whether the sheet is open or not. They still appear only after a press on
  // Space, because the provider offers an empty list until then.
  PickerSheet: (props: { options: Space[]; renderOption: (space: Space) => ReactElement }) =>
    props.options.map((space) => ({ ...props.renderOption(space), key: space.slug })),
}));

const spaces = ['general', 'news'].map((slug, id) => ({ id, slug, name: `The ${slug}` }) as Space);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Returns a getter, not a value, so that each expectation reads the filters as they are at that
 * moment.
 */
function setUp() {
  const store = createStore();
  renderWithTheme(
    <Provider store={store}>
      <SpaceFilterProvider>
        <MemberListHeader spaces={spaces} />
      </SpaceFilterProvider>
    </Provider>,
  );
  return () => store.get(memberDirectoryFiltersAtom);
}

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search Member'), text);
/**
 * 600 ms is longer than the hook's pause of 500 ms, so text that is still waiting gets applied.
 */
const settle = () => act(() => jest.advanceTimersByTime(600));

function pickSpace(name: string) {
  fireEvent.press(screen.getByLabelText('Space'));
  fireEvent.press(screen.getByRole('button', { name }));
}

// The typed text equals the slug of a space on purpose: removing the space must go by key as well
// as by value.
test('a space is lent as a filter, and taken away without a text that reads the same', () => {
  const getFilters = setUp();
  fireEvent.press(screen.getByLabelText('Name'));
  type('general');
  settle();
  const name = { key: 'name', filter_type: 'contains', value: 'general' };
  expect(getFilters()).toEqual([name]);
  expect(screen.getByLabelText(/^Filter name, general/i)).toBeOnTheScreen();

  pickSpace('The general');
  pickSpace('The news');
  const news = { key: 'spaces', value: 'news' };
  expect(getFilters()).toEqual([name, { key: 'spaces', value: 'general' }, news]);
  // Pills follow the order of picking, so the first one belongs to "general".
  fireEvent.press(screen.getAllByLabelText('Clear spaceFilter')[0]!);
  expect(getFilters()).toEqual([name, news]);
  // Picking a selected space again takes it out.
  pickSpace('The news');
  expect(getFilters()).toEqual([name]);
});

test('typing waits for a pause, is not lost when the field closes, and belongs to one filter', () => {
  // The email filter is offered to administrators only.
  mockIsAdmin = true;
  const getFilters = setUp();
  fireEvent.press(screen.getByLabelText('Bio'));
  type('wood');
  // Opening another filter drops the waiting "wood", so that it lands neither under bio nor under
  // email.
  fireEvent.press(screen.getByLabelText('Email'));
  settle();
  expect(getFilters()).toEqual([]);

  type('ana@');
  // A second press on the same pill closes the field, which applies the text at once; no timer is
  // advanced here.
  fireEvent.press(screen.getByLabelText('Email'));
  const email = { key: 'email', filter_type: 'contains', value: 'ana@' };
  expect(getFilters()).toEqual([email]);
  fireEvent.press(screen.getByLabelText('Clear email'));
  // Clearing leaves an entry with an empty value. The header treats it as not applied and offers
  // Email again.
  expect(getFilters()).toEqual([{ ...email, value: '' }]);
  expect(screen.getByLabelText('Email')).toBeOnTheScreen();
});
