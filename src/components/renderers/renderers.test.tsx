import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ThemeProvider } from 'styled-components/native';

import { lightTheme as theme } from '@/components/theme/theme';
import { legacyBody, mediaBody, textBody } from '@/kit/sampleBodies';

import { renderLegacyTrixContent, renderMarkupForPostBody } from './renderLegacyBody';
import { renderTipTapBody } from './renderTipTapBody';

const navigation = { navigate: jest.fn(), push: jest.fn() };
const showActionSheet = jest.fn();
const openUrl = jest.fn();

const draw = (element: ReactElement | null, name = 'PostDetailsScreen') =>
  render(
    <ThemeProvider theme={theme}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: '1', name, params: undefined }}>
          {element}
        </NavigationRouteContext>
      </NavigationContext>
    </ThemeProvider>,
  );

test('a tapped link asks what to do with it', () => {
  draw(renderTipTapBody(textBody, theme, showActionSheet, openUrl));
  fireEvent.press(screen.getByText('the guide'));
  const [options, onSelect] = showActionSheet.mock.lastCall;
  expect(options).toEqual({ options: ['Open link', 'Copy link', 'Cancel'], cancelButtonIndex: 2 });
  onSelect(0);
  expect(openUrl).toHaveBeenCalledWith('https://kovalo.example/guide');
});
