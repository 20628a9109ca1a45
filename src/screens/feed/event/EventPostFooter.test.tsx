/*
 * Checks that an answer to an event that comes late cannot open the sheet of another event. The
 * RSVP press hands its sheet ref to a mock, which keeps it as a slow request would, and then the
 * same row is given a second event. Both layouts are tried, since each places the footer itself.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { Post } from '@/data/posts/records';
import type { ConfirmationSheetRef } from '@/screens/posts/event/useAttendance';

import { EventPost } from './EventPost';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
/**
 * Jest lifts the mock factories above the imports and lets them use outer variables whose names
 * begin with mock.
 */
const mockPress = jest.fn();
jest.mock('@/screens/posts/event/useAttendance', () => ({
  useAttendance: () => ({ loadingStates: {}, onRSVPPress: mockPress }),
}));
jest.mock('@/screens/posts/event/useJoinStream', () => ({ useJoinStream: () => ({}) }));

type SheetProps = { post: Post; bottomSheetRef: ConfirmationSheetRef };
/**
 * Puts the post's id into the handle, so that the test can tell whose sheet a ref holds.
 */
const MockSheet = ({ post, bottomSheetRef }: SheetProps) => {
  useImperativeHandle(bottomSheetRef, () => ({ of: post.id }) as never);
  return null;
};
jest.mock('@/screens/posts/event/EventConfirmationBottomSheet', () => ({
  EventConfirmationBottomSheet: (props: SheetProps) => <MockSheet {...props} />,
}));

const days = { starts_at: '2030-03-05T18:00:00', ends_at: '2030-03-05T20:00:00' };
const event = (id: number) => ({ id, event_setting_attributes: days }) as Post;

test.each(['list', 'cards'] as const)(
  'a late answer opens no sheet of the event that its row shows by then: %s',
  (displayView) => {
    const draw = (id: number) => (
      <EventPost post={event(id)} displayView={displayView} goToPostDetails={() => {}} />
    );
    const { rerender } = renderWithTheme(draw(1));
    fireEvent.press(screen.getByTestId('post-event-card-rsvp-button'));
    const { bottomSheetRef } = mockPress.mock.lastCall[0];
    expect(bottomSheetRef.current).toEqual({ of: 1 });
    rerender(draw(2));
    // The layouts key the footer by post id, so the footer of event 1 is gone and its ref cleared.
    // Without the key the ref would live on and hold { of: 2 }.
    expect(bottomSheetRef.current).toBeNull();
  },
);
