import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import type { PagedResponse } from '@/api/query/paging';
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
import { inFront } from '@/data/writing/outgoing';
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
    ...useWrittenPost(place, undefined, findSent),
    memberId: useCommunityMemberContext().currentCommunityMember?.id,
    spaceId: spaces.find(({ is_member, space_type }) => is_member && space_type === 'basic')?.id,
    place,
    post: () => sendForm(place, send, findSent),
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
  inFront.current = { place };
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

describe.each(['text post', 'image post'] as const)('%s', (kind) => {
  const isBack = (written: Written) => expect.objectContaining(written);

  test('refused: it is back, and goes out once with the next try', async () => {
    const { platform, written, form, post, count, leave } = await open(kind);
    await platform.fail({ method: 'POST', path: '/posts', status: 422 });
    await post();
    expect(form().written).toEqual(isBack(written));
    expect(said()).toContainEqual(t('errors.unableToCreatePost'));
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
    await new Promise((goOn) => setTimeout(goOn, 1000));
    await act(async () => form().change(() => written));
    await platform.fail({ method: 'POST', path: '/posts', status: 500 });
    await post();
    expect(form().written).toEqual(isBack(written));
    leave();
  });

  test('the look for it is lost, too: the same is not sent twice, and another one not unasked', async () => {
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
    await post();
    expect(await count()).toBe(1);
    expect(form().written).toMatchObject(NOTHING);

    await act(async () => form().change(() => written));
    await loseAll();
    await act(async () => form().change(({ text }) => ({ text: `${text} And more` })));
    await post();
    expect(await count()).toBe(2);
    expect(showAlert).toHaveBeenLastCalledWith(
      t('errors.hasArrived'),
      t('errors.changesAreUnsent'),
    );
    expect(form().written?.text).toMatch('And more');
    // The member wants both.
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
    expect(said()).toEqual(arrived ? [t('errors.hasArrived')] : []);
    await post();
    expect(await count()).toBe(1);
    leave();
  });

  test('another community is opened meanwhile: its form is empty, and this one still waits', async () => {
    const { platform, written, form, count, leave, comeBack } = await open(kind);
    const giveAnswer = platform.hold('POST', '/posts');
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
    expect(form()).toMatchObject({ written });
    const tapped = form().post();
    giveAnswer();
    await act(() => Promise.all([answered, tapped]));
    expect(await count()).toBe(1);
    expect(form()).toMatchObject({ isSending: false, written: NOTHING });
    leave();
  });
});

test('a post belongs to the space that its form shows', async () => {
  await signInToPlatform();
  const openFrom = async (id: number) => {
    const form = renderHook(() => useWrittenPost('begun', { id } as Space), { wrapper: InApp });
    await waitFor(() => expect(form.result.current.written).toBeDefined());
    return {
      showsSpace: () => form.result.current.written?.post.spaceId,
      write: (text: string) => act(() => form.result.current.change(() => ({ text }))),
      leave: form.unmount,
    };
  };
  const first = await openFrom(1);
  expect(first.showsSpace()).toBe(1);
  first.leave();

  const begun = await openFrom(2);
  begun.write('For members only');
  begun.leave();
  const again = await openFrom(3);
  expect(again.showsSpace()).toBe(2);
  again.write('');
  again.leave();
  const next = await openFrom(3);
  expect(next.showsSpace()).toBe(3);
  next.leave();
});
