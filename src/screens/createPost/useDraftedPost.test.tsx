import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { EMPTY_DRAFT, PostDraftProvider } from '@/data/posts/PostDraftContext';

import { useDraftedPost } from './useDraftedPost';

/** A form below another one, as when a second is opened from the tabs. */
async function openTwo() {
  const { result, unmount } = renderHook(
    () => ({ lower: useDraftedPost(), upper: useDraftedPost() }),
    { wrapper: PostDraftProvider },
  );
  await act(async () => {});
  return {
    forms: () => result.current,
    async leave() {
      unmount();
      return JSON.parse((await AsyncStorage.getItem('post-draft')) ?? 'null');
    },
  };
}

beforeEach(() => AsyncStorage.clear());

test('what was typed last is kept when the member leaves', async () => {
  const { forms, leave } = await openTwo();
  act(() => forms().upper.save({ spaceId: '7' }));
  act(() => forms().upper.change({ postBody: 'Half' }));
  act(() => forms().upper.change({ postName: 'A title' }));
  expect(await leave()).toEqual({ postName: 'A title', postBody: 'Half', spaceId: '7' });
});

test('a space that was chosen for no words holds in its own form alone', async () => {
  const { forms } = await openTwo();
  act(() => forms().upper.save({ spaceId: '7', postBody: ' ' }));
  expect([forms().upper.post.spaceId, forms().lower.post.spaceId]).toEqual(['7', '']);
  act(() => forms().upper.change({ postBody: 'Half' }));
  act(() => forms().upper.save());
  expect(forms().lower.post).toMatchObject({ postBody: 'Half', spaceId: '7' });
});

test('once a post is out, no field and no other form brings its draft back', async () => {
  const { forms, leave } = await openTwo();
  act(() => forms().lower.change({ postBody: 'Done' }));
  act(() => forms().lower.save());
  expect(forms().upper.post.postBody).toBe('Done');
  act(() => forms().upper.change({ postBody: 'Done at last' }));
  const { upper } = forms();
  await act(async () => {
    await upper.publish(async () => {});
    upper.save();
  });
  expect(forms().lower.post).toEqual(EMPTY_DRAFT);
  expect(await leave()).toEqual(EMPTY_DRAFT);
});

test('what is written while a slow post is still on its way outlives it', async () => {
  const { forms, leave } = await openTwo();
  act(() => forms().lower.change({ postBody: 'Sent' }));
  let answer = () => {};
  act(() => {
    void forms().lower.publish(() => new Promise<void>((resolve) => (answer = resolve)));
  });
  act(() => forms().upper.save({ postBody: 'Begun since' }));
  await act(async () => answer());
  expect(forms().upper.post.postBody).toBe('Begun since');
  expect(await leave()).toMatchObject({ postBody: 'Begun since' });
});
