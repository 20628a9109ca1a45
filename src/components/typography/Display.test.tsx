/*
 * Tests Display through what it renders: the order of link and press handler, content that can't
 * be drawn, and when a text can be selected. The last test follows a selection from the long press
 * that reports it to the timeout that makes the text selectable again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { renderWithTheme } from '../theme/renderWithTheme';
import { Display, type DisplayHandle } from './Display';
import { OpenLinkContext } from './TextLink';

/**
 * Shared by the whole file and not emptied between tests; the first test expects to find just its
 * own two entries.
 */
const calls: string[] = [];

test('a press opens the link, then tells the caller', () => {
  renderWithTheme(
    <OpenLinkContext value={(url) => void calls.push(url)}>
      <Display link="https://example.com" onPress={() => calls.push('pressed')}>
        More
      </Display>
    </OpenLinkContext>,
  );
  fireEvent.press(screen.getByText('More'));
  expect(calls).toEqual(['https://example.com', 'pressed']);
});

test('a text without a link or a handler lets presses through', () => {
  renderWithTheme(<Display>Plain</Display>);
  expect(screen.getByText('Plain').props.onPress).toBeUndefined();
});

// One object in an array drops the whole array, so "by " disappears with it.
test.each([[{ first: 'Ana' }], [['by ', { first: 'Ana' }]]])(
  '%j for a text leaves a gap',
  (content) => {
    renderWithTheme(<Display testID="name">{content as never}</Display>);
    expect(screen.getByTestId('name')).toHaveTextContent('');
  },
);

test.each([
  [{ selectable: true }, true],
  [{}, false],
  [{ selectable: true, ellipsizeMode: 'tail' as const }, false],
])('%j is selectable: %s', (props, isSelectable) => {
  renderWithTheme(<Display {...props}>Text</Display>);
  expect(screen.getByText('Text').props.selectable).toBe(isSelectable);
});

test('the active text can be told to drop its selection', () => {
  // Fake timers hold back the 50 ms timeout, so the text can be seen while its selection is off.
  jest.useFakeTimers();
  const text = createRef<DisplayHandle>();
  const onSetActive = jest.fn();
  renderWithTheme(
    <Display ref={text} selectable onSetActive={onSetActive}>
      Text
    </Display>,
  );
  fireEvent(screen.getByText('Text'), 'longPress');
  const [active] = onSetActive.mock.lastCall;
  act(() => void active.clearSelection());
  expect(screen.getByText('Text').props.selectable).toBe(false);
  // A call without arguments tells the screen that no text holds the selection any more.
  expect(onSetActive.mock.lastCall).toEqual([]);

  act(() => jest.advanceTimersByTime(50));
  expect(screen.getByText('Text').props.selectable).toBe(true);
});
