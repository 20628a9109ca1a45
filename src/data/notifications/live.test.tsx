import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { listen } from '@/api/live/listen';
import { getCommentsUrl } from '@/api/urls/comments';
import { useGetCommentsApi } from '@/data/comments/queries';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useLiveCounts } from './live';

jest.mock('@/api/live/listen', () => ({ listen: jest.fn(() => () => {}) }));

test('an open discussion shows what a notification tells of', async () => {
  await signInToPlatform();
  const discussion = { communityId: '1', postId: 100008 };
  const { result } = renderHook(
    () => {
      useLiveCounts();
      return useGetCommentsApi(discussion);
    },
    { wrapper: InApp },
  );
  const count = () => result.current.comments.length;
  await waitFor(() => expect(count()).toBeGreaterThan(0));
  const before = count();

  const content = [{ type: 'paragraph', content: [{ type: 'text', text: 'Me too' }] }];
  const comment = { tiptap_body: { body: { type: 'doc', content } } };
  const url = getCommentsUrl({ ...discussion, pageParam: 1 });
  await fetchRequest(url, { method: 'POST', body: JSON.stringify({ comment }) }, true);
  await waitFor(() => expect(listen).toHaveBeenCalled());
  const [, line] = jest.mocked(listen).mock.lastCall!;
  act(() => line.onMessage({ event: 'newNotification' }));
  await waitFor(() => expect(count()).toBe(before + 1));
});
