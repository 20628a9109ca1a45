import { renderHook, waitFor } from '@testing-library/react-native';

import { InApp, signInToPlatform } from '@/testing/platform';

import { useMentionsApi } from './queries';

test('only a chat can notify everyone, also right after each other', async () => {
  await signInToPlatform();
  const { result, rerender, unmount } = renderHook(
    (shouldShowSpaceMentions: boolean) =>
      useMentionsApi({ query: '', spaceId: '', shouldShowSpaceMentions }),
    { wrapper: InApp, initialProps: true },
  );
  const offersEveryone = () =>
    result.current.mentions.some(({ mention_scope }) => mention_scope === 'group_chat');
  await waitFor(() => expect(offersEveryone()).toBe(true));
  rerender(false);
  expect(offersEveryone()).toBe(false);
  await waitFor(() => expect(result.current.mentions.length).toBeGreaterThan(0));
  expect(offersEveryone()).toBe(false);
  unmount();
});
