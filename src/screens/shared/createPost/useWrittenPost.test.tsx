import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import type { PagedResponse } from '@/api/query/paging';
import { queryClient } from '@/api/query/queryClient';
import { getPostsByMemberId } from '@/api/urls/members';
import { getDirectUploadUrl } from '@/api/urls/services';
import { useCreatePostApi } from '@/data/posts/creation';
import { useCreatePostImageApi } from '@/data/posts/imagePosts';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useGetSpacesApi } from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';
import type { DirectUploadResponse } from '@/data/uploads/records';
import { sendForm } from '@/data/writing/formSending';
import { getImagePostPlace, getPostPlace } from '@/data/writing/places';
import type { Written } from '@/data/writing/records';
import { changeDraft, EMPTY } from '@/data/writing/store';
import { NOTHING } from '@/data/writing/written';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { getPostMarkup } from '@/screens/createPost/postMarkup';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useWrittenPost } from './useWrittenPost';

let mockIsOnTop = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsOnTop,
}));
jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');

const communityId = 1;

/** The form of a kind of post, without its looks. */
function useForm(kind: Kind, community = communityId) {
  const text = useCreatePostApi(getPostMarkup);
  const image = useCreatePostImageApi();
  const { place, send, findSent } = {
    'text post': { place: getPostPlace(community), send: text.createPost, ...text },
    'image post': { place: getImagePostPlace(community), send: image.createImagePost, ...image },
  }[kind];
  const { spaces = [] } = useGetSpacesApi();
  return {
    ...useWrittenPost(place, findSent),
    memberId: useCommunityMemberContext().currentCommunityMember?.id,
    spaceId: spaces.find(({ is_member, space_type }) => is_member && space_type === 'basic')?.id,
    place,
    post: () => sendForm(place, send),
  };
}

/** What a network puts in place of an answer. */
const NO_ANSWER = '<html>Please log in';

type Kind = 'text post' | 'image post';

async function upload() {
  const blob = {
    filename: 'a.jpg',
    content_type: 'image/jpeg',
    byte_size: 1,
    checksum: `${'A'.repeat(22)}==`,
  };
  const request = { method: 'POST', body: JSON.stringify({ blob }) };
  const { signed_id: signedId, attachable_sgid: attachableSgid } =
    await fetchRequest<DirectUploadResponse>(getDirectUploadUrl(), request, true);
  const state = {
    type: 'image',
    isUploading: false,
    isUploaded: true,
    uploadedAt: Date.now(),
  } as const;
  return { ...state, id: signedId, uri: 'a', signedId, attachableSgid, width: 1, height: 1 };
}

const picture = { uri: 'a', type: 'image', width: 1, height: 1 } as const;

async function open(kind: Kind) {
  const platform = await signInToPlatform();
  const draw = () => renderHook(() => useForm(kind), { wrapper: InApp });
  let form = draw();
  const isReady = () =>
    waitFor(() => {
      expect(form.result.current.written).toBeDefined();
      expect(form.result.current.spaceId).toBeGreaterThan(0);
      expect(form.result.current.memberId).toBeGreaterThan(0);
    });
  await isReady();
  const { place, spaceId, memberId = 0 } = form.result.current;
  changeDraft(place, () => EMPTY);
  const url = getPostsByMemberId({ communityId, memberId, pageParam: 1 });
  const list = async () =>
    (await fetchRequest<PagedResponse<Post>>(url, {}, true)).records.map(({ id }) => id);
  const before = await list();

  const file = await upload();
  const written: Written =
    kind === 'text post'
      ? {
          text: 'Hi {@}[Ben Okafor](2),\n1 < 2 & "so" on',
          files: [file],
          post: { title: 'News', spaceId },
        }
      : {
          text: '',
          files: [file],
          post: { spaceId, arrangement: { images: [picture], ratio: 1, placements: {} } },
        };
  await act(async () => form.result.current.change(() => written));
  return {
    platform,
    written,
    place,
    form: () => form.result.current,
    post: () => act(() => form.result.current.post()),
    /** How many posts have come to the platform. */
    count: async () => (await list()).filter((id) => !before.includes(id)).length,
    leave: () => form.unmount(),
    async comeBack() {
      form = draw();
      await isReady();
      await act(async () => {});
    },
  };
}

const said = () => [
  ...jest.mocked(showAlert).mock.calls.flat(),
  ...jest.mocked(showToast).mock.calls.flat(),
];

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => queryClient.clear());

describe.each(['text post', 'image post'] as const)('%s', (kind) => {
  const isBack = (written: Written) => expect.objectContaining(written);

  test('refused: it is back, and goes out once with the next try', async () => {
    const { platform, written, form, post, count, leave } = await open(kind);
    await platform.fail({ method: 'POST', path: '/posts', status: 422 });
    await post();
    expect(form().written).toEqual(isBack(written));
    expect(said()).toContainEqual(expect.stringContaining(t('errors.unableToCreatePost')));
    expect(await count()).toBe(0);
    await platform.control('recover', {});
    // A double tap.
    await act(() => Promise.all([form().post(), form().post()]));
    expect(await count()).toBe(1);
    expect(form().written).toMatchObject(NOTHING);
    leave();
  });

  test('its answer is lost: the platform has it, and nothing is left to send', async () => {
    const { platform, written, form, post, count, leave } = await open(kind);
    await platform.fail({ method: 'POST', path: '/posts', losesAnswer: true });
    await post();
    expect(await count()).toBe(1);
    expect(form().written).toMatchObject(NOTHING);
    expect(said()).toEqual([]);

    // The same once more is meant anew: what was there before is no proof that it has arrived.
    await platform.control('recover', {});
    await act(async () => form().change(() => written));
    await platform.fail({ method: 'POST', path: '/posts', status: 500 });
    await post();
    expect(form().written).toEqual(isBack(written));
    leave();
  });

  test('the look for it is lost, too: the same is not sent twice, another one is', async () => {
    const { platform, written, form, post, count, leave, comeBack } = await open(kind);
    const loseAll = async () => {
      await platform.fail({ method: 'POST', path: '/posts', losesAnswer: true });
      await platform.fail({ method: 'GET', path: '/posts', body: NO_ANSWER });
      await post();
      await platform.control('recover', {});
    };
    await loseAll();
    expect(form().written).toEqual(isBack(written));
    expect(said()).toHaveLength(2);
    // A keyboard adds a blank to what it completes.
    if (written.text) await act(async () => form().change(({ text }) => ({ text: `${text} ` })));
    await post();
    expect(await count()).toBe(1);
    expect(form().written).toMatchObject(NOTHING);

    await act(async () => form().change(() => written));
    await loseAll();
    const file = await upload();
    await act(async () => form().change(() => ({ files: [file] })));
    await post();
    expect(await count()).toBe(3);

    // Who opens the form again finds nothing that stands in the feed already.
    await act(async () => form().change(() => written));
    await loseAll();
    leave();
    await comeBack();
    await waitFor(() => expect(form().written).toMatchObject(NOTHING));
    expect(await count()).toBe(4);
    leave();
  });

  test('in doubt and taken back: the same, written anew, is another one', async () => {
    const { platform, written, form, post, count, leave } = await open(kind);
    await platform.fail({ method: 'POST', path: '/posts', losesAnswer: true });
    await platform.fail({ method: 'GET', path: '/posts', body: NO_ANSWER });
    await post();
    await platform.control('recover', {});
    await act(async () => form().change(() => ({ ...NOTHING, post: {} })));
    await act(async () => form().change(() => written));
    await post();
    expect(await count()).toBe(2);
    leave();
  });

  test.each([
    ['has it', 1],
    ['never got it', 0],
  ])('the app ends while it is sent, and the platform %s', async (_, arrived) => {
    const { platform, written, place, form, post, count, leave, comeBack } = await open(kind);
    const fault = arrived ? { losesAnswer: true } : { body: NO_ANSWER };
    await platform.fail({ method: 'POST', path: '/posts', ...fault });
    await platform.fail({ method: 'GET', path: '/posts', body: NO_ANSWER });
    await post();
    await platform.control('recover', {});
    leave();
    jest.clearAllMocks();
    // As the ended run leaves it.
    changeDraft(place, (draft) => ({
      ...draft,
      outbox: [{ ...draft.outbox[0]!, key: '1', isTold: false }],
    }));

    await comeBack();
    await waitFor(() => expect(form().isSending).toBe(false));
    expect(form().written).toEqual(arrived ? expect.objectContaining(NOTHING) : isBack(written));
    expect(said()).toEqual([t(arrived ? 'errors.hasArrived' : 'errors.noAnswer')]);
    await post();
    expect(await count()).toBe(1);
    leave();
  });

  test('another community is opened meanwhile: its form is empty, and this one still waits', async () => {
    const { platform, written, form, count, leave, comeBack } = await open(kind);
    await platform.fail({ method: 'POST', path: '/posts', delay: 300 });
    const answered = form().post();
    leave();
    const other = renderHook(() => useForm(kind, 2), { wrapper: InApp });
    await waitFor(() => expect(other.result.current.written).toMatchObject(NOTHING));
    expect(other.result.current.isSending).toBe(false);
    other.unmount();

    await comeBack();
    expect(form()).toMatchObject({ isSending: true, written });
    // Nothing can be written over it, and nothing is there that a tap could send.
    await act(async () => form().change(() => ({ text: 'Twice' })));
    await act(() => Promise.all([answered, form().post()]));
    expect(await count()).toBe(1);
    expect(form()).toMatchObject({ isSending: false, written: NOTHING });
    leave();
  });
});

test('a begun post follows nobody into another space; an empty one does', async () => {
  await signInToPlatform();
  const openFrom = async (id: number) => {
    const find = async () => undefined;
    const form = renderHook(() => useWrittenPost('begun', find, { id } as Space), {
      wrapper: InApp,
    });
    await waitFor(() => expect(form.result.current.written?.post).toBeDefined());
    return form;
  };
  (await openFrom(1)).unmount();
  const form = await openFrom(2);
  act(() => form.result.current.change(() => ({ text: 'Fire drill' })));
  form.unmount();
  const { result, unmount } = await openFrom(3);
  // For which of both it is, only its writer knows.
  expect(result.current.written).toMatchObject({ text: 'Fire drill' });
  expect(result.current.written?.post?.spaceId).toBeUndefined();
  act(() => result.current.change(() => ({ text: '' })));
  expect(result.current.written).toMatchObject({ post: { spaceId: 3 } });
  unmount();

  // A space that was chosen without a word stays where it was chosen, and takes no post of another.
  const chosen = await openFrom(3);
  act(() => chosen.result.current.change(({ post }) => ({ post: { ...post, spaceId: 4 } })));
  chosen.unmount();
  for (const [opener, expected] of [
    [3, 4],
    [5, 5],
    [3, 3],
  ] as const) {
    const again = await openFrom(opener);
    await waitFor(() => expect(again.result.current.written?.post?.spaceId).toBe(expected));
    again.unmount();
  }
});

test('an empty form is for its own space again when another one above it is closed', async () => {
  await signInToPlatform();
  const open = (id: number) =>
    renderHook(() => useWrittenPost('two forms', async () => undefined, { id } as Space), {
      wrapper: InApp,
    });
  const below = open(1);
  const expectSpace = (spaceId: number) =>
    waitFor(() => expect(below.result.current.written?.post).toMatchObject({ spaceId }));
  await expectSpace(1);
  // Chosen before a word is written.
  act(() => below.result.current.change(({ post }) => ({ post: { ...post, spaceId: 4 } })));
  await expectSpace(4);
  mockIsOnTop = false;
  below.rerender({});
  const above = open(2);
  await expectSpace(2);
  above.unmount();
  mockIsOnTop = true;
  below.rerender({});
  await expectSpace(4);
});
