import { act, render } from '@testing-library/react-native';

import { CommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { CommunityMember } from '@/data/session/records';
import { CurrentSpaceProvider, useCurrentSpaceContext } from '@/data/spaces/CurrentSpaceContext';
import type { Space } from '@/data/spaces/records';
import { getPostPlace } from '@/data/writing/places';
import { changeDraft } from '@/data/writing/store';

import { CreatePostScreen } from './CreatePostScreen';
import { NativePostForm } from './NativePostForm';

jest.mock('./NativePostForm', () => ({ NativePostForm: jest.fn(() => null) }));
jest.mock('../hostedEditors/CreatePostTemplateWebview', () => ({}));
jest.mock('@/data/session/useCommunityId', () => ({ useCommunityId: () => 1 }));

const props = { navigation: { setOptions: () => {} } } as unknown as Parameters<
  typeof CreatePostScreen
>[0];

test('an open form stays with the space from which it was opened', async () => {
  let enter = (_space: Space) => {};
  function Form() {
    const { currentSpace, setCurrentSpace } = useCurrentSpaceContext();
    enter = setCurrentSpace;
    return currentSpace && <CreatePostScreen {...props} />;
  }
  render(<Form />, { wrapper: CurrentSpaceProvider });
  const space = { post_type: 'basic', is_member: true } as Space;
  await act(async () => enter({ ...space, id: 1 }));
  act(() => enter({ ...space, id: 2 }));
  const spaceIds = jest.mocked(NativePostForm).mock.calls.map(([form]) => form.routeSpace?.id);
  expect(spaceIds).toContain(1);
  expect(spaceIds).not.toContain(2);
});

test('words in the app’s own form keep it open when the site’s editor is switched on', async () => {
  const draw = (isSwitchedOn: boolean) => {
    const features = { tiptap_webview_editor_enabled: isSwitchedOn };
    const member = { currentCommunityMember: { features } as CommunityMember, isAdmin: false };
    return (
      <CommunityMemberContext value={member}>
        <CreatePostScreen {...props} />
      </CommunityMemberContext>
    );
  };
  const { rerender, unmount } = render(draw(false), { wrapper: CurrentSpaceProvider });
  const countDrawn = () => jest.mocked(NativePostForm).mock.calls.splice(0).length;
  await act(async () => {});
  expect(countDrawn()).toBeGreaterThan(0);
  rerender(draw(true));
  expect(countDrawn()).toBeGreaterThan(0);
  unmount();

  changeDraft(getPostPlace(1), (draft) => ({ ...draft, text: 'Two days of writing' }));
  render(draw(true), { wrapper: CurrentSpaceProvider });
  await act(async () => {});
  expect(countDrawn()).toBeGreaterThan(0);
});
