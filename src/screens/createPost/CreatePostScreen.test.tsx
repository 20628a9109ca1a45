import { act, render } from '@testing-library/react-native';

import { CurrentSpaceProvider, useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import type { Space } from '@/data/spaces/records';

import { CreatePostScreen } from './CreatePostScreen';
import { NativePostForm } from './NativePostForm';

jest.mock('./NativePostForm', () => ({ NativePostForm: jest.fn(() => null) }));
jest.mock('../hostedEditors/CreatePostTemplateWebview', () => ({}));
jest.mock('@/data/session/useCommunityId', () => ({ useCommunityId: () => 1 }));

const props = { navigation: { setOptions: () => {} } } as unknown as Parameters<
  typeof CreatePostScreen
>[0];

test('an open form stays with the space from which it was opened', () => {
  let enter = (_space: Space) => {};
  function Form() {
    const { currentSpace, setCurrentSpace } = useCurrentSpaceContext();
    enter = setCurrentSpace;
    return currentSpace && <CreatePostScreen {...props} />;
  }
  render(<Form />, { wrapper: CurrentSpaceProvider });
  const space = { post_type: 'basic', is_member: true } as Space;
  act(() => enter({ ...space, id: 1 }));
  act(() => enter({ ...space, id: 2 }));
  const spaceIds = jest.mocked(NativePostForm).mock.calls.map(([form]) => form.routeSpace?.id);
  expect(spaceIds).toContain(1);
  expect(spaceIds).not.toContain(2);
});
