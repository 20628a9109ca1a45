import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { navigationRef } from '@/routes/navigationRef';

import { NavigationTracker } from './NavigationTracker';

const events: string[] = [];
jest.mock('@/data/analytics/useAnalyticsApi', () => ({
  useAnalyticsApi: () => ({
    trackPageView: ({ currentRoute }: { currentRoute: { name: string } }) =>
      events.push(`view ${currentRoute.name}`),
    trackPageExit: (exit: { currentRoute: { name: string }; duration: number }) =>
      events.push(`exit ${exit.currentRoute.name} after ${exit.duration / 1000} s`),
  }),
}));
jest.mock('@/routes/RouteNameContext', () => ({
  useRouteNameContext: () => ({ setCurrentRouteName: jest.fn() }),
}));
jest.mock('./pendingTarget', () => ({
  PendingTargetProvider: ({ children }: { children: unknown }) => children,
}));
jest.mock('@/device/incomingLinks/incomingLinks', () => ({ getLaunchLink: async () => null }));

const Stack = createNativeStackNavigator();

let changeAppState: (state: AppStateStatus) => void;

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const open = (name: string) => act(() => navigationRef.dispatch(StackActions.push(name)));

beforeEach(async () => {
  events.length = 0;
  jest.useFakeTimers();
  Object.defineProperty(AppState, 'currentState', { configurable: true, value: 'active' });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeAppState = listener;
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
  render(
    <NavigationTracker colorScheme="light" rootBackgroundColor="#fff" onReady={jest.fn()}>
      <Stack.Navigator>
        {['Home', 'PostDetailsScreen', 'Notifications'].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationTracker>,
  );
  await pass(0);
});
afterEach(() => jest.useRealTimers());

test('a page is left with the time spent on it, the background not counted', async () => {
  await pass(5);
  act(() => changeAppState('background'));
  await pass(60);
  act(() => changeAppState('active'));
  await pass(3);
  open('PostDetailsScreen');
  expect(events).toEqual(['view PostDetailsScreen', 'exit Home after 8 s']);
});

test('a route change in the background counts the time until the app left the front', async () => {
  await pass(5);
  act(() => changeAppState('background'));
  await pass(60);
  open('PostDetailsScreen');
  expect(events).toEqual(['view PostDetailsScreen', 'exit Home after 5 s']);
});

test('moving from post to post is no new page, and its time runs on', async () => {
  open('PostDetailsScreen');
  await pass(4);
  open('PostDetailsScreen');
  await pass(4);
  open('Notifications');
  expect(events.slice(2)).toEqual(['view Notifications', 'exit PostDetailsScreen after 8 s']);
});
