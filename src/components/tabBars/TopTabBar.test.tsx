import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { ThemeProvider } from '@/components/theme/useTheme';
import { playHaptic } from '@/device/haptics/haptics';

import { lightTheme } from '../theme/theme';
import { TopTabBar } from './TopTabBar';

jest.mock('@/device/haptics/haptics', () => ({ playHaptic: jest.fn() }));

const Tabs = createMaterialTopTabNavigator();
const routes = ['Posts', 'Comments', 'Events', 'Courses', 'Messages'];

const navigation = createNavigationContainerRef();
const tabPress = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(
    <ThemeProvider theme={lightTheme}>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator
          screenListeners={{ tabPress }}
          tabBar={(props) => (
            <TopTabBar {...props} tabNamesMap={{ Posts: 'POSTS' }} tabCountMap={{ Posts: 2 }} />
          )}
        >
          {routes.map((name) => (
            <Tabs.Screen key={name} name={name} component={View} />
          ))}
        </Tabs.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  );
});
afterEach(() => jest.useRealTimers());

function press(name: string) {
  fireEvent.press(screen.getByTestId(`tab-${name}`));
  act(() => jest.advanceTimersByTime(100));
}

test('a press leads to the tab with a light tap, and the active tab does nothing', () => {
  expect(screen.getByText('Posts')).toBeTruthy();
  press('Posts');
  expect(tabPress).not.toHaveBeenCalled();
  expect(playHaptic).not.toHaveBeenCalled();

  press('Courses');
  expect(playHaptic).toHaveBeenCalledWith('light');
  expect(navigation.getCurrentRoute()?.name).toBe('Courses');
});

test('a screen can keep its tab', () => {
  tabPress.mockImplementationOnce((event) => event.preventDefault());
  press('Events');
  expect(playHaptic).not.toHaveBeenCalled();
  expect(navigation.getCurrentRoute()?.name).toBe('Posts');
});
