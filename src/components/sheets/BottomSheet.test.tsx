import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler, DeviceEventEmitter, Text } from 'react-native';

import { renderWithTheme } from '../theme/renderWithTheme';
import { BottomSheet } from './BottomSheet';
import type { SheetHandle } from './useModalHandle';

function setUp(content = <Text>Choose a topic</Text>) {
  const sheet = createRef<SheetHandle>();
  renderWithTheme(
    <BottomSheetModalProvider>
      <Text>Page</Text>
      <BottomSheet
        isModal
        accessibilityLabel="Topics"
        bottomSheetRef={sheet}
        backdropComponent={() => null}
        enableDynamicSizing={false}
      >
        {content}
      </BottomSheet>
    </BottomSheetModalProvider>,
  );
  return sheet;
}

test('a sheet that was closed while it was not open still opens', async () => {
  const sheet = setUp();
  act(() => sheet.current?.dismiss());
  await act(async () => sheet.current?.present());
  await screen.findByText('Choose a topic');
});

test('going back is for an open sheet before it is for the screen', async () => {
  const leaveScreen = jest.fn(() => true);
  BackHandler.addEventListener('hardwareBackPress', leaveScreen);
  const goBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

  const sheet = setUp();
  goBack();
  expect(leaveScreen).toHaveBeenCalledTimes(1);

  await act(async () => sheet.current?.present());
  await screen.findByText('Choose a topic');
  goBack();
  expect(leaveScreen).toHaveBeenCalledTimes(1);
});

test('what can not be drawn in a sheet leaves the page behind it', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Topics = () => {
    throw new Error('odd record');
  };
  const sheet = setUp(<Topics />);
  await act(async () => sheet.current?.present());
  await screen.findByText(/Something went wrong/);
  screen.getByText('Page');
});
