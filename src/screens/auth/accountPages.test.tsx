import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { appConfig } from '@/config/appConfig';
import { showAlert } from '@/device/alert/alert';
import type { WebViewProps } from '@/device/webView/types';

import type { AuthRoutes } from './authRoutes';
import { CompleteProfileScreen } from './CompleteProfileScreen';
import { SignupScreen } from './SignupScreen';

let mockPage: WebViewProps = {};
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('@/device/webView/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
jest.mock('@/device/alert/alert');
jest.mock('@/api/fetchRequest', () => ({ fetchRequest: jest.fn() }));
jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/data/session/CommunitiesContext', () => ({
  useCommunitiesContext: () => ({ communities: [] }),
}));

const LOGIN_SITE = 'https://login.kovalo.example';
const Stack = createNativeStackNavigator<AuthRoutes>();
const container = createNavigationContainerRef<AuthRoutes>();
const Nothing = () => null;

function open(name: 'SignupScreen' | 'CompleteProfileScreen', params?: object) {
  renderWithTheme(
    <QueryClientProviderWrapper client={queryClient}>
      <NavigationContainer
        ref={container}
        initialState={{ routes: [{ name: 'Authentication' }, { name, params }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="Authentication" component={Nothing} />
          <Stack.Screen name="OtpCodeVerification" component={Nothing} />
          <Stack.Screen name="SignupScreen" component={SignupScreen} />
          <Stack.Screen name="CompleteProfileScreen" component={CompleteProfileScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProviderWrapper>,
  );
}

beforeEach(() => jest.mocked(fetchRequest).mockReset());
// A cached answer would keep the tests open for minutes.
afterAll(() => queryClient.clear());
afterEach(() => {
  appConfig.customSignupUrl = '';
});

const post = (data: string, url = `${LOGIN_SITE}/sign_up`) =>
  act(async () => mockPage.onMessage?.({ nativeEvent: { data, url } } as never));

/** Name and params of the screen in front. */
const place = () => {
  const { name, params } = container.getCurrentRoute()!;
  return params ? [name, params] : [name];
};

const emailScreen = ['Authentication'];
const confirmEmail = ['Authentication', { isFinishingRegistration: true }];
const codeScreen = ['OtpCodeVerification', { email: 'a@b.co' }];
const signup = ['SignupScreen'];

test.each([
  ['{"email":"a@b.co"}', { success: true }, codeScreen],
  ['{"email":"a@b.co"}', {}, confirmEmail],
  ['{"email":"a@b.co"}', new Error('Refused'), confirmEmail],
  ['{"error":"email"}', {}, emailScreen],
  ['undefined', {}, confirmEmail],
  ['', {}, confirmEmail],
  ['{"id":3}', {}, confirmEmail],
  ['not JSON', {}, signup],
])('after registration says %j and the code request gives %j', async (text, answer, expected) => {
  jest
    .mocked(fetchRequest)
    .mockImplementation(async () => (answer instanceof Error ? Promise.reject(answer) : answer));
  open('SignupScreen');
  await post(text);
  expect(place()).toEqual(expected);
});

test('a page of another site can neither register nor confirm anybody', async () => {
  open('SignupScreen');
  await post('{"email":"a@b.co"}', 'https://evil.example/sign_up');
  expect(place()).toEqual(signup);
  expect(fetchRequest).not.toHaveBeenCalled();
});

test('the platform may finish a registration that began on a site of its own', async () => {
  appConfig.customSignupUrl = 'https://acme.org/join';
  open('SignupScreen');
  expect(mockPage.source).toMatchObject({ uri: 'https://acme.org/join' });
  await post('');
  expect(place()).toEqual(confirmEmail);
});

test('what was typed into a page goes only when the member agrees', async () => {
  open('CompleteProfileScreen', { email: 'a@b.co' });
  await post('{"type":"TYPED"}');
  act(() => container.goBack());
  expect(place()[0]).toBe('CompleteProfileScreen');
  const [, , answers] = jest.mocked(showAlert).mock.lastCall!;
  act(() => answers?.find(({ style }) => style === 'destructive')?.onPress?.());
  expect(place()).toEqual(emailScreen);
});

test('any message of the profile page leads on to the code', async () => {
  open('CompleteProfileScreen', { email: 'a@b.co' });
  expect(mockPage.source).toEqual({
    uri: `${LOGIN_SITE}/settings/profile?new_state=true#email`,
    headers: { Referer: 'https://kovalo.example' },
  });
  await post('whatever', 'https://evil.example/');
  expect(place()[0]).toBe('CompleteProfileScreen');
  await post('whatever');
  expect(place()).toEqual(confirmEmail);
});
