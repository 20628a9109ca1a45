import { renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useMentionsApi } from './queries';

afterEach(() => queryClient.clear());

const waitLong = { timeout: 4000 };

test('only a chat can notify everyone, also right after each other', async () => {
  await signInToPlatform();
  const { result, rerender, unmount } = renderHook(
    (shouldShowSpaceMentions: boolean) =>
      useMentionsApi({ query: '', spaceId: '', shouldShowSpaceMentions }),
    { wrapper: InApp, initialProps: true },
  );
  const offersEveryone = () =>
    result.current.mentions.some(({ mention_scope }) => mention_scope === 'group_chat');
  await waitFor(() => expect(offersEveryone()).toBe(true), waitLong);
  rerender(false);
  expect(offersEveryone()).toBe(false);
  await waitFor(() => expect(result.current.mentions.length).toBeGreaterThan(0), waitLong);
  expect(offersEveryone()).toBe(false);
  unmount();
});
