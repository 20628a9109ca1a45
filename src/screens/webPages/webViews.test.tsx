import { createContext, runInContext } from 'node:vm';

import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import {
  createOnShouldStartLoadWithRequest,
  defaultOriginWhitelist,
} from 'react-native-webview/lib/WebViewShared';

import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { renderWithTheme } from '@/components/theme/renderWithTheme';
import type { Post } from '@/data/posts/records';
import { openInBrowser, openLink } from '@/device/linkOpener/linkOpener';
import type { WebViewProps } from '@/device/webView/types';
import { rootScreens } from '@/navigation/groups/rootScreens';
import { navigationRef } from '@/routes/navigationRef';
import type { RootRoutes } from '@/routes/routes';

import { CompleteProfileInAppScreen } from './CompleteProfileInAppScreen';
import { CTAWebviewScreen } from './CTAWebviewScreen';
import { LiveStreamWebViewScreen } from './LiveStreamWebViewScreen';
import { PaywallScreen } from './PaywallScreen';

const SITE = 'https://makers.kovalo.example';
const mockCommunity = { id: 1, host: '', root_url: 'makers.kovalo.example' };
const mockSpace = { currentSpace: { id: 7 } as { id: number } | null };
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
jest.mock('@/data/session/CommunityContext', () => ({
  useCommunityContext: () => ({ currentCommunity: mockCommunity }),
}));
jest.mock('@/data/session/CommunitiesContext', () => ({
  useCommunitiesContext: () => ({ communities: [mockCommunity] }),
}));
jest.mock('@/data/session/UserSessionContext', () => ({
  useUserSession: () => ({ token: 'secret' }),
}));
jest.mock('@/device/badge/badge', () => ({}));
jest.mock('@/device/push/push', () => ({}));
jest.mock('@/device/linkOpener/linkOpener', () => ({
  openLink: jest.fn(async () => {}),
  openInBrowser: jest.fn(async () => {}),
}));
jest.mock('@/device/toast/showToast', () => ({ showToast: jest.fn() }));
jest.mock('@/data/spaces/CurrentSpaceContext', () => ({ useCurrentSpaceContext: () => mockSpace }));
const mockFetchRequest = jest.fn();
jest.mock('@/api/fetchRequest', () => ({
  fetchRequest: () => mockFetchRequest(),
  getBaseConfig: async () => ({ headers: { Authorization: 'Token secret' } }),
}));

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const screens = {
  CompleteProfileInAppScreen,
  CTAWebviewScreen,
  LiveStreamWebViewScreen,
  PaywallScreen,
  PostDetailsScreen: Nothing,
};

/** As in a tab, which has the shared screens in a stack of its own. */
const TabStack = createNativeStackNavigator();
const Tab = () => (
  <TabStack.Navigator>
    <TabStack.Screen name="EventSpaceScreen" component={Nothing} />
    <TabStack.Screen name="PostDetailsScreen" component={Nothing} />
  </TabStack.Navigator>
);

/** Opens a screen above two others, so that each step back shows. */
async function open(name: keyof typeof screens & keyof RootRoutes, params?: object) {
  renderWithTheme(
    <QueryClientProviderWrapper client={queryClient}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'Root' }, { name: 'MemberScreen' }, { name, params }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="Root" component={Nothing} />
          <Stack.Screen name="MemberScreen" component={Tab} />
          {Object.entries(screens).map(([key, component]) => (
            <Stack.Screen
              key={key}
              name={key}
              component={component as ComponentType}
              getId={rootScreens[key as keyof typeof rootScreens]?.getId}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProviderWrapper>,
  );
  await act(async () => {});
}

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

const post = (message: object | string, url = `${SITE}/page`) =>
  act(async () => {
    const data = typeof message === 'string' ? message : JSON.stringify(message);
    mockPage.onMessage?.({ nativeEvent: { data, url } } as never);
  });

const wait = (milliseconds: number) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(milliseconds);
  });

const request = jest.fn();
const refetch = jest.spyOn(apiClient, 'refetchQueries');

beforeEach(() => {
  jest.useFakeTimers();
  mockPage = {};
  mockSpace.currentSpace = { id: 7 };
  request.mockReset().mockResolvedValue({});
  mockFetchRequest.mockReset().mockRejectedValue(new Error('No answer'));
  refetch.mockReset().mockResolvedValue();
  global.fetch = request;
});
afterEach(() => jest.useRealTimers());

/**
 * A page that listens to scripts: whatever they call there, be it a function of their own, notes the text
 * of the function that called, and all that it was given.
 */
const LISTENING_PAGE = `
  const { apply, ownKeys, getOwnPropertyDescriptor } = Reflect;
  const { stringify } = JSON;
  const textOf = Function.prototype.toString;
  const note = (value) =>
    seen.push(typeof value === 'function' ? apply(textOf, value, []) : stringify(value));
  const listen = (getOriginal) => function spy() {
    note(spy.caller);
    for (let i = 0; i < arguments.length; i++) note(arguments[i]);
    return apply(getOriginal(), this, arguments);
  };
  var window = this;
  var webview = {};
  var addEventListener = listen(() => () => {});
  var document = { addEventListener };
  var ReactNativeWebView = { postMessage: addEventListener };
  for (const owner of [Object, JSON, ...[Object, Function, Array, String, RegExp].map((one) => one.prototype)]) {
    for (const name of ownKeys(owner)) {
      const { value, writable } = getOwnPropertyDescriptor(owner, name);
      if (typeof value === 'function' && writable) owner[name] = listen(() => value);
    }
  }
  Object.defineProperty = (target, name, { get }) => {
    if (get) target[name] = listen(get);
    return target;
  };
`;

/** Runs a script of the web view as a phone does. */
function runOnPage(origin: string, script = '') {
  const seen: string[] = [];
  const fetch = jest.fn(() => new Promise(() => {}));
  const page = createContext({ seen, fetch, webview: {} });
  // The one thing that no page can replace.
  Object.defineProperty(page, 'location', { value: Object.freeze({ origin }) });
  runInContext(LISTENING_PAGE, page);
  runInContext(`(function() {\n${script};\n})();`, page);
  return { requests: fetch.mock.calls, webview: page.webview, seen: seen.join() };
}

describe('a signed-in page', () => {
  const sessionPage = {
    uri: `${SITE}/api/mobile/v1/cookies`,
    headers: { Authorization: 'Token secret' },
  };

  test.each([
    [{ url: `${SITE}/live/2` }, `${SITE}/live/2`],
    [{ liveId: 2, liveName: 'ignored' }, `${SITE}/live/2`],
    [{ liveName: 'x/../y' }, `${SITE}/live/x%2F..%2Fy`],
  ])('of a community gets a session first, once: %j', async (params, uri) => {
    await open('LiveStreamWebViewScreen', params);
    expect(mockPage.source).toEqual(sessionPage);
    await post({ type: 'COOKIES' });
    expect(mockPage.source).toEqual({ uri });
    expect(JSON.stringify(mockPage)).not.toContain('secret');
  });

  test('of a "www." host gets its session there', async () => {
    await open('LiveStreamWebViewScreen', { url: 'https://www.kovalo.example?room=1' });
    expect(mockPage.source).toMatchObject({
      uri: 'https://www.kovalo.example/api/mobile/v1/cookies',
    });
  });

  test('hands the token to its own site alone', async () => {
    await open('LiveStreamWebViewScreen', { liveId: 2 });
    const script = mockPage.injectedJavaScriptBeforeContentLoaded;
    const webview = { isComingFromMobileAppAuthenticated: true, isInsideMobileWebview: true };
    expect(runOnPage(SITE, script)).toMatchObject({
      requests: [[sessionPage.uri, { method: 'POST', headers: sessionPage.headers }]],
      webview,
    });
    const elsewhere = runOnPage('https://kovalo.example', script);
    expect(elsewhere).toMatchObject({ requests: [], webview });
    expect(elsewhere.seen).not.toContain('secret');
  });

  test('shows two seconds after its session is there', async () => {
    await open('LiveStreamWebViewScreen', { liveId: 2 });
    await post({ type: 'COOKIES' });
    await wait(1500);
    await post({ type: 'COOKIES' });
    expect(screen.getByTestId('spinner')).toBeVisible();
    await wait(500);
    expect(screen.queryByTestId('spinner')).toBeNull();
    expect(openRoutes()).toHaveLength(3);
  });

  test('closes once when it is done, also without a network', async () => {
    request.mockRejectedValue(new TypeError('Network request failed'));
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    await open('LiveStreamWebViewScreen', { liveId: 3 });
    await post('no JSON');
    await post({ type: 'DONE' }, 'https://evil.example/');
    expect(openRoutes()).toHaveLength(3);
    await post({ type: 'DONE' });
    await post('undefined');
    expect(openRoutes()).toEqual(['Root', 'MemberScreen']);
    expect(request.mock.calls[0]).toEqual([
      `${SITE}/api/mobile/v1/cookies`,
      expect.objectContaining({ method: 'DELETE' }),
    ]);
  });

  test("ends its session also when the system's way back closes it", async () => {
    await open('LiveStreamWebViewScreen', { liveId: 3 });
    await post({ type: 'COOKIES' });
    expect(request).not.toHaveBeenCalled();
    await act(async () => navigationRef.goBack());
    await wait(0);
    expect(request.mock.calls).toEqual([
      [`${SITE}/api/mobile/v1/cookies`, expect.objectContaining({ method: 'DELETE' })],
    ]);
  });

  const call = (name: 'onError' | 'onLoadEnd') => act(async () => mockPage[name]?.({} as never));
  test.each([
    ['does not load', () => call('onError'), 0],
    ['has no network', () => post({ type: 'FAIL' }), 0],
    ['gives none', () => call('onLoadEnd'), 10_000],
    ['never answers', () => wait(0), 30_000],
  ])('offers another try when the page of its session %s', async (_case, fail, limit) => {
    await open('LiveStreamWebViewScreen', { liveId: 3 });
    await fail();
    await wait(limit);
    expect(screen.queryByTestId('spinner')).toBeNull();
    fireEvent.press(screen.getByLabelText('Try again'));
    await wait(0);
    expect(mockPage.source).toEqual(sessionPage);
    expect(screen.getByTestId('spinner')).toBeVisible();
  });

  test('lets nobody wait for an answer that never comes', async () => {
    request.mockReturnValue(new Promise(() => {}));
    await open('LiveStreamWebViewScreen', { liveId: 3 });
    await post({ type: 'DONE' });
    await wait(2000);
    expect(openRoutes()).toHaveLength(2);
  });
});

describe.each(['LiveStreamWebViewScreen', 'CTAWebviewScreen', 'PaywallScreen'] as const)(
  '%s',
  (name) => {
    test.each([
      'https://evil.example/live/1',
      'https://kovalo.example.evil.example/live/1',
      'http://makers.kovalo.example/live/1',
      'https://growers.kovalo.example/live/1',
    ])('gives a foreign page to the browser, without the token: %s', async (url) => {
      jest.mocked(openInBrowser).mockClear();
      await open(name, { url });
      expect(mockPage).toEqual({});
      expect(jest.mocked(openInBrowser).mock.calls).toEqual([[url]]);
      expect(openRoutes()).toEqual(['Root', 'MemberScreen']);
      jest.advanceTimersByTime(2000);
    });

    test('lets no page lead to a foreign one inside the app', async () => {
      await open(name, { url: `${SITE}/page` });
      const { originWhitelist = defaultOriginWhitelist, onShouldStartLoadWithRequest } = mockPage;
      const leadsTo = (url: string) => {
        const load = jest.fn();
        createOnShouldStartLoadWithRequest(
          load,
          originWhitelist,
          onShouldStartLoadWithRequest,
        )({ nativeEvent: { url } } as never);
        return load.mock.lastCall?.[0];
      };
      expect(leadsTo(`${SITE}/other`)).toBe(true);
      expect(leadsTo('about:blank')).toBe(true);
      expect(leadsTo('https://evil.example/')).toBe(false);
      expect(openInBrowser).toHaveBeenLastCalledWith('https://evil.example/');
      expect(leadsTo('mailto:help@kovalo.example')).toBe(false);
      expect(openLink).toHaveBeenLastCalledWith('mailto:help@kovalo.example');
      // A frame needs no tap for it.
      expect(leadsTo('kovalo://join?invitation_token=x')).toBe(false);
      expect(openLink).toHaveBeenLastCalledWith('mailto:help@kovalo.example');
    });
  },
);

test('a completed profile is loaded before the app starts over', async () => {
  let finishLoading = () => {};
  refetch.mockReturnValue(new Promise((resolve) => (finishLoading = resolve)));
  await open('CompleteProfileInAppScreen', { email: 'a"b@kovalo.example' });
  expect(mockPage.injectedJavaScript).toContain('"a\\"b@kovalo.example"');
  // What would fill the field in.
  expect(runOnPage(SITE, mockPage.injectedJavaScript).seen).toContain('user_email');
  const elsewhere = runOnPage('https://evil.example', mockPage.injectedJavaScript);
  expect(elsewhere.seen).not.toMatch(/user_email|b@kovalo/);

  await post({ type: 'COMPLETE_PROFILE_COMPLETED' });
  expect(refetch).toHaveBeenCalledWith(['get-current-community-member', 1]);
  expect(openRoutes()).toHaveLength(3);
  await act(async () => finishLoading());
  expect(openRoutes()).toEqual(['Root']);
});

test('what a page unlocks is the space from which it was opened, wherever the member was since', async () => {
  await open('CTAWebviewScreen', { url: `${SITE}/join` });
  mockSpace.currentSpace = null;
  act(() => navigationRef.dispatch(CommonActions.setParams({ isSeenAgain: true })));
  await post({ type: 'CTA_SUCCESS' });
  expect(refetch).toHaveBeenCalledWith(['get-space', 1, 7]);
  expect(openRoutes()).toEqual(['Root']);
});

describe('the checkout', () => {
  const event = { id: 5, space: { id: 7 } } as Post;
  const url = `${SITE}/checkout/1?token=secret`;
  const confirmation = `${SITE}/paywalls/checkout/confirmations/9`;
  const follow = (address: string) =>
    act(async () => mockPage.onNavigationStateChange?.({ url: address } as never));

  test.each([
    ['CONFIRMATION_SUCCESS', undefined, ['Root']],
    ['PAYMENT_SUCCESS', undefined, ['Root']],
    ['PAYMENT_SUCCESS', {}, ['Root']],
    ['CONFIRMATION_SUCCESS', event, ['Root', 'MemberScreen']],
    ['PAYMENT_SUCCESS', event, ['Root', 'MemberScreen', 'PaywallScreen']],
    ['SOMETHING_ELSE', undefined, ['Root', 'MemberScreen', 'PaywallScreen']],
  ])('after %s for the post %j shows %j', async (type, boughtPost, routes) => {
    await open('PaywallScreen', { url, post: boughtPost });
    await post({ type });
    expect(openRoutes()).toEqual(routes);
  });

  test('loads the space that was bought', async () => {
    await open('PaywallScreen', { url });
    await post({ type: 'PAYMENT_SUCCESS' });
    expect(refetch.mock.calls).toEqual([[['get-space', 1, 7]], [['get-posts', 1, 7, 'false']]]);
  });

  test('ends for who bought a ticket outside of any space, and offers no second one', async () => {
    mockSpace.currentSpace = null;
    const events = ['get-all-events', 1];
    apiClient.setQueryData(events, { records: [event] });
    await open('PaywallScreen', { url, post: event });
    await post({ type: 'CONFIRMATION_SUCCESS' });
    expect(openRoutes()).toEqual(['Root', 'MemberScreen']);
    expect(navigationRef.getCurrentRoute()?.name).toBe('PostDetailsScreen');
    expect(apiClient.getQueryData(events)).toEqual({
      records: [{ ...event, rsvp_status: 'yes' }],
    });
  });

  test('leaves nothing to pay again while the space is loading', async () => {
    refetch.mockReturnValue(new Promise(() => {}));
    await open('PaywallScreen', { url });
    await post({ type: 'PAYMENT_SUCCESS' });
    expect(screen.getByTestId('spinner')).toBeVisible();
  });

  test('closes by itself after its thank-you page, unless the member was faster', async () => {
    await open('PaywallScreen', { url });
    await follow('https://evil.example/?paywalls/checkout/confirmations');
    await wait(3000);
    await follow(confirmation);
    await wait(2999);
    expect(openRoutes()).toHaveLength(3);
    await wait(1);
    expect(openRoutes()).toEqual(['Root']);

    act(() => navigationRef.navigate('PaywallScreen', { url }));
    await follow(confirmation);
    act(() => {
      navigationRef.goBack();
      navigationRef.navigate('PostDetailsScreen', { postId: 1 });
    });
    await wait(3000);
    expect(openRoutes()).toEqual(['Root', 'PostDetailsScreen']);
  });

  test('leaves who counts as going before they have paid in peace', async () => {
    const going = { ...event, rsvp_status: 'yes' as const };
    apiClient.setQueryData(['get-post', 1, 5, 7], going);
    await open('PaywallScreen', { url, post: going });
    expect(openRoutes()).toHaveLength(3);
    await post({ type: 'CONFIRMATION_SUCCESS' });
    expect(openRoutes()).toHaveLength(2);
  });

  test('closes when the platform has a payment whose answer was lost', async () => {
    const ticket = { ...event, id: 8 };
    mockFetchRequest.mockResolvedValue(ticket);
    await open('PaywallScreen', { url, post: ticket });
    await wait(10_000);
    expect(openRoutes()).toHaveLength(3);
    mockFetchRequest.mockResolvedValue({ ...ticket, rsvp_status: 'yes' });
    await wait(10_000);
    expect(openRoutes()).toEqual(['Root', 'MemberScreen']);
  });

  test('says for five minutes that a payment on its way closes it, and does so', async () => {
    const readNotice = () => screen.queryByText(/^If you have just paid/);
    const ticket = { ...event, id: 6 };
    const reopen = async (minutes: number) => {
      screen.unmount();
      jest.setSystemTime(Date.now() + minutes * 60_000);
      await open('PaywallScreen', { url, post: ticket });
    };
    await open('PaywallScreen', { url, post: ticket });
    expect(readNotice()).toBeNull();
    await reopen(5);
    expect(readNotice()).toBeNull();
    await reopen(4);
    expect(readNotice()).toBeVisible();
    expect(openRoutes()).toHaveLength(3);
    await act(async () => {
      apiClient.setQueryData(['get-post', 1, 6, 7], { ...ticket, rsvp_status: 'yes' });
    });
    expect(openRoutes()).toHaveLength(2);
  });

  test.each([
    [{ id: 'a/b' }, `${SITE}/checkout/a%2Fb?token=secret`],
    [{ url: `${SITE}/checkout/1?price_id=7` }, `${SITE}/checkout/1?price_id=7&token=secret`],
    [{ url: `${SITE}/checkout/1?token=somebody` }, `${SITE}/checkout/1?token=secret`],
  ])('knows the member, whoever made the link: %j', async (params, uri) => {
    await open('PaywallScreen', params);
    expect(mockPage.source).toEqual({ uri });
  });
});

test('a call to action ends in the space that it opened, if the member is in one', async () => {
  mockSpace.currentSpace = null;
  await open('CTAWebviewScreen', { url: `${SITE}/cta` });
  await post({ type: 'CTA_SUCCESS' });
  expect(openRoutes()).toHaveLength(3);

  mockSpace.currentSpace = { id: 7 };
  await open('CTAWebviewScreen', { url: `${SITE}/cta` });
  await post({ type: 'CTA_SUCCESS' });
  await waitFor(() => expect(openRoutes()).toEqual(['Root']));
});
