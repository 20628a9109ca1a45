import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { useCommunityId } from '@/data/session/useCommunityId';
import { CurrentSpaceProvider, useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import type { Space } from '@/data/spaces/records';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useImagePost } from './useImagePost';

const InSpaces = ({ children }: { children: ReactNode }) => (
  <InApp>
    <CurrentSpaceProvider>{children}</CurrentSpaceProvider>
  </InApp>
);

test('a post that was begun in no space takes none that the member looks at meanwhile', async () => {
  await signInToPlatform();
  const { result, unmount } = renderHook(
    () => ({
      ...useCurrentSpaceContext(),
      communityId: useCommunityId(),
      opener: useImagePost().opener,
    }),
    { wrapper: InSpaces },
  );
  await waitFor(() => expect(result.current.communityId).toBeGreaterThan(0));
  const space = { id: 1, space_type: 'image', post_type: 'image', is_member: true } as Space;
  await act(async () => result.current.setCurrentSpace(space));
  expect(result.current.currentSpace).toBe(space);
  expect(result.current.opener).toBeUndefined();
  unmount();
});
