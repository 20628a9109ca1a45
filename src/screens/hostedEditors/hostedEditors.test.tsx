import { act, render } from '@testing-library/react-native';

import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';
import type { Post } from '@/data/posts/records';
import type { Space } from '@/data/spaces/records';
import type { WebViewProps } from '@/device/webView/types';
import { showNewPost } from '@/routes/showNewPost';

import { CreatePostTemplateWebview } from './CreatePostTemplateWebview';
import { EditPostScreen } from './EditPostScreen';

const SITE = 'https://makers.kovalo.example';
const mockCommunity = { id: 1, host: '', root_url: 'makers.kovalo.example' };
let mockCommunities = [mockCommunity];
let mockPage: WebViewProps | undefined;

jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
  usePreventRemove: () => {},
}));
jest.mock('@/device/toast/showToast', () => ({ showToast: jest.fn() }));
jest.mock('@/routes/showNewPost', () => ({ showNewPost: jest.fn() }));
jest.mock('@/device/webView/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
jest.mock('@/device/linkOpener/linkOpener', () => ({
  openLink: jest.fn(async () => {}),
  openInBrowser: jest.fn(async () => {}),
}));
jest.mock('@/data/session/CommunityContext', () => ({
  useCommunityContext: () => ({ currentCommunity: mockCommunity }),
}));
jest.mock('@/data/session/CommunitiesContext', () => ({
  useCommunitiesContext: () => ({ communities: mockCommunities }),
}));
jest.mock('@/data/session/UserSessionContext', () => ({
  useUserSession: () => ({ token: 'a&b=c' }),
}));

const refetch = jest.spyOn(apiClient, 'refetchQueries');
const workbench = { id: 7, space_type: 'basic' } as Space;

beforeEach(() => {
  mockPage = undefined;
  mockCommunities = [mockCommunity];
  refetch.mockReset().mockResolvedValue();
  jest.mocked(showNewPost).mockReset();
});

afterEach(() => queryClient.clear());

const post = (message: object | string, url = SITE) =>
  act(async () => {
    const data = typeof message === 'string' ? message : JSON.stringify(message);
    mockPage?.onMessage?.({ nativeEvent: { data, url } } as never);
  });

const saved = { type: 'CREATE_POST_COMPLETED', post: { id: 5, space_id: 9 } };

test.each([
  [workbench, 7, '7', 7, 'BasicSpaceScreen'],
  [workbench, undefined, '7', 7, 'BasicSpaceScreen'],
  // The page lets its writer choose another space.
  [workbench, 9, '7', 9, undefined],
  [undefined, 9, '', 9, undefined],
])(
  'a post for the space %j, saved in %p, opens there',
  async (space, savedIn, inAddress, spaceId, screen) => {
    render(<CreatePostTemplateWebview space={space} />);
    expect(mockPage?.source).toEqual({
      uri: `${SITE}/tiptap_webview/posts/new?token=a%26b%3Dc&space_id=${inAddress}`,
    });
    await post({ ...saved, post: { id: 5, space_id: savedIn } });
    expect(refetch).toHaveBeenCalledWith(['get-posts', 1, spaceId]);
    expect(showNewPost).toHaveBeenCalledWith({
      postId: 5,
      spaceId,
      communityId: 1,
      spaceScreen: screen && { screen, params: { spaceId } },
    });
  },
);

test.each([
  ['another site', saved, 'https://growers.kovalo.example'],
  ['a page that passes on nothing', 'undefined', SITE],
  ['a page that has no post', { type: saved.type }, SITE],
  ['a page that says something else', { ...saved, type: 'COOKIES' }, SITE],
])('%s saves no post', async (_, message, url) => {
  render(<CreatePostTemplateWebview />);
  await post(message, url);
  expect(showNewPost).not.toHaveBeenCalled();
});

test('a feed that does not come in keeps nobody in the editor', async () => {
  jest.useFakeTimers();
  refetch.mockReturnValue(new Promise(() => {}));
  render(<CreatePostTemplateWebview />);
  await post(saved);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(showNewPost).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('the token reaches no host but those of the member', () => {
  mockCommunities = [];
  render(<CreatePostTemplateWebview />);
  expect(mockPage).toBeUndefined();
});

test.each([
  [`${SITE}/tiptap_webview/posts/new`, true],
  ['about:blank', true],
  ['https://growers.kovalo.example/c/seeds', false],
  ['http://makers.kovalo.example/', false],
])('%s takes the place of the editor: %s', (url, stays) => {
  render(<CreatePostTemplateWebview />);
  expect(mockPage?.onShouldStartLoadWithRequest?.({ url } as never)).toBe(stays);
});

test.each([
  ['comes', 'success', 'Second text'],
  ['fails', 'error', 'Text of the feed'],
] as const)(
  'when the answer with an edited post %s, the feed shows the newest that is known',
  async (_, status, name) => {
    const shown = { id: 5, space: { id: 7 }, name: 'First text' } as Post;
    const key = ['get-post', 1, 5, 7];
    queryClient.setQueryData(key, shown);
    queryClient.setQueryData(['get-home', 1], [{ ...shown, name: 'Text of the feed' }]);
    refetch.mockImplementation(async () => {
      const data = status === 'success' ? { ...shown, name: 'Second text' } : shown;
      queryClient.getQueryCache().find({ queryKey: key })?.setState({ status, data });
    });
    const route = { params: { post: shown } } as never;
    const navigation = { isFocused: () => true, goBack: jest.fn() };
    render(<EditPostScreen route={route} navigation={navigation as never} />);
    await post({ type: 'EDIT_POST_COMPLETED' });
    expect(navigation.goBack).toHaveBeenCalled();
    expect(queryClient.getQueryData(['get-home', 1])).toMatchObject([{ name }]);
  },
);
