import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { fetchRequest } from '@/api/fetchRequest';
import apiClient from '@/api/query/apiClient';
import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { usePagedList } from '@/api/query/usePagedList';
import { RefusedError } from '@/api/RefusedError';
import { renderWithTheme } from '@/components/theme/renderWithTheme';

import { List } from './List';

jest.mock('@shopify/flash-list', () => ({ FlashList: require('react-native').FlatList }));
jest.mock('@/api/fetchRequest');

const failure = new RefusedError('No');

/** What the platform gives for each page; a failure in its place is thrown. */
function draw(pages: (number[] | Error)[]) {
  jest.mocked(fetchRequest).mockImplementation(async (url) => {
    const page = Number(url);
    const ids = pages[page - 1]!;
    if (ids instanceof Error) throw ids;
    return { records: ids.map((id) => ({ id })), page, has_next_page: page < pages.length };
  });
  const Posts = () => {
    const { records, ...query } = usePagedList<{ id: number }>(['posts'], String);
    return (
      <List
        testID="list"
        data={records}
        renderItem={({ item }) => <Text>Post {item.id}</Text>}
        query={query}
        ListEmptyComponent={query.isLoading ? undefined : <Text>No posts</Text>}
        ListFooterComponent={<Text>The end</Text>}
      />
    );
  };
  renderWithTheme(
    <QueryClientProviderWrapper client={queryClient}>
      <Posts />
    </QueryClientProviderWrapper>,
  );
}

const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');
const retry = async () => fireEvent.press(await screen.findByLabelText('Try again'));

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => queryClient.clear());

test('a next page that fails offers another try, however the pages before it are refetched', async () => {
  const pages: (number[] | Error)[] = [[1], failure, [3]];
  draw(pages);
  await screen.findByText('Post 1');
  reachEnd();
  await screen.findByLabelText('Try again');
  pages[0] = [1, 9];
  await act(() => apiClient.refetchQueries('posts'));
  expect(screen.getByText('Post 9')).toBeTruthy();
  expect(screen.getByLabelText('Try again')).toBeTruthy();
  expect(screen.queryByText('The end')).toBeNull();

  await retry();
  pages[1] = [2];
  await retry();
  await screen.findByText('Post 2');
  reachEnd();
  await screen.findByText('Post 3');
  expect(screen.getByText('The end')).toBeTruthy();
  expect(screen.queryByLabelText('Try again')).toBeNull();
});

test('a list passes for empty only once all its pages have come', async () => {
  const pages: (number[] | Error)[] = [failure, [], []];
  draw(pages);
  await screen.findByLabelText('Try again');
  expect(screen.queryByText('No posts')).toBeNull();
  pages[0] = [];
  await retry();
  await waitFor(() => expect(screen.getByText('No posts')).toBeTruthy());
  expect(fetchRequest).toHaveBeenLastCalledWith('3', expect.anything(), true);
});
