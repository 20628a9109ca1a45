import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchRequest } from '@/api/fetchRequest';
import { RefusedError } from '@/api/RefusedError';
import { getAgentChatMessagesUrl, getCommunityBotProfilesUrl } from '@/api/urls/agentChats';
import { getChatRoomMessages, getMessagesUrl } from '@/api/urls/chat';
import { getCommentsUrl } from '@/api/urls/comments';
import { getHomeUrl } from '@/api/urls/home';
import { getCommentsByMemberId } from '@/api/urls/members';
import { getDirectUploadUrl } from '@/api/urls/services';
import { useCreateAgentChat } from '@/data/agents/mutations';
import { useFindSentAgentMessage, useSendAgentChatMessage } from '@/data/agents/sending';
import { useEditChatRoomMessage } from '@/data/chat/editing';
import { forgetMessage } from '@/data/chat/forgetMessage';
import type { ChatRoom, ChatRoomMessage, CommunityBotProfile } from '@/data/chat/records';
import { useSendChatMessageWithRichText } from '@/data/chat/sending';
import { useFindSentMessage } from '@/data/chat/useFindSentMessage';
import { useCommentAPostApi, useReplyACommentApi } from '@/data/comments/mutations';
import type { Comment } from '@/data/comments/records';
import { useFindSentComment } from '@/data/comments/useSendComment';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { ComposerAttachment, DirectUploadResponse } from '@/data/uploads/records';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { getMentionElementForRichTextInput } from '@/richText/composer/chips/chips';
import { get, getList } from '@/testing/ask';
import { write } from '@/testing/outgoing';
import { InApp, signInToPlatform } from '@/testing/platform';

import { endEdit, endReply, noteShown, startEdit, type } from './changes';
import { hasArrived, lookForUnsent, sendDraft, takeBack, tryAgain } from './outbox';
import type { Draft, Outgoing } from './records';
import type { FindSent } from './sendOnce';
import { changeDraft, EMPTY, getDraft, readDraft } from './store';
import { getShown } from './written';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');

const communityId = 1;

async function findRecords() {
  const posts = await getList<Post>(getHomeUrl({ communityId, pageParam: 1 }));
  const post = posts.find((one) => one.is_comments_enabled && one.comment_count)!;
  const comments = getCommentsUrl({ communityId, postId: post.id, pageParam: 1 });
  const [comment] = await getList<Comment>(comments);
  const [room] = await getList<ChatRoom>(getMessagesUrl({ communityId, pageParam: 1 }));
  const chatRoomUuid = room!.uuid;
  const messages = getChatRoomMessages({ communityId, chatRoomUuid });
  const message = (await getList<ChatRoomMessage>(messages)).find(
    ({ sender }) => sender.name === 'Ana Duarte',
  );
  const [agent] = await getList<CommunityBotProfile>(getCommunityBotProfilesUrl({ communityId }));
  return { post, comment: comment!, chatRoomUuid, message: message!, agent: agent! };
}

type Place = {
  send: (outgoing: Outgoing) => Promise<{ id: number } | null>;
  find: FindSent;
  /** Where the platform lists what was written. */
  list: string;
};

/** Every place from which words go to the platform through a composer. */
function usePlaces(records: Awaited<ReturnType<typeof findRecords>>, chatId: number) {
  const { post, comment, chatRoomUuid, message } = records;
  const memberId = useCommunityMemberContext().currentCommunityMember?.id ?? 0;
  const { commentAPost } = useCommentAPostApi();
  const { replyAComment } = useReplyACommentApi();
  const findComment = useFindSentComment();
  const ownComments = getCommentsByMemberId({ communityId, memberId, pageParam: 1 });
  const room = { chatRoomUuid };
  const thread = { chatRoomUuid, parentMessageId: message.id };
  const editMessage = useEditChatRoomMessage(room);
  const editInThread = useEditChatRoomMessage(thread);
  const places: Record<string, Place> = {
    comment: {
      send: (outgoing) => commentAPost({ outgoing, postId: post.id }),
      find: findComment({ postId: post.id }),
      list: ownComments,
    },
    reply: {
      send: (outgoing) => replyAComment({ outgoing, postId: post.id, commentId: comment.id }),
      find: findComment({ postId: post.id, commentId: comment.id }),
      list: ownComments,
    },
    message: {
      send: useSendChatMessageWithRichText(room),
      find: useFindSentMessage(room),
      list: getChatRoomMessages({ communityId, ...room }),
    },
    thread: {
      send: useSendChatMessageWithRichText(thread),
      find: useFindSentMessage(thread),
      list: getChatRoomMessages({ communityId, ...thread }),
    },
    edit: {
      async send(outgoing) {
        await editMessage({ message, chatParticipantId: message.sender.id, outgoing });
        return null;
      },
      find: useFindSentMessage(room),
      list: getChatRoomMessages({ communityId, ...room }),
    },
    // The thread's list doesn't have it.
    'edit above its thread': {
      async send(outgoing) {
        await editInThread({ message, chatParticipantId: message.sender.id, outgoing });
        return null;
      },
      find: useFindSentMessage(thread),
      list: getChatRoomMessages({ communityId, ...room }),
    },
    'question to an agent': {
      send: useSendAgentChatMessage({ chatId }).mutateAsync,
      find: useFindSentAgentMessage(chatId),
      list: getAgentChatMessagesUrl({ communityId, chatId }),
    },
  };
  return { memberId, places, createAgentChat: useCreateAgentChat().createAgentChat };
}

let drafts = 0;

async function openPlace(kind: string) {
  const platform = await signInToPlatform();
  const records = await findRecords();
  let chatId = 0;
  const { result, rerender, unmount } = renderHook(() => usePlaces(records, chatId), {
    wrapper: InApp,
  });
  await waitFor(() => expect(result.current.memberId).toBeGreaterThan(0));
  if (kind === 'question to an agent') {
    await act(async () => {
      chatId = (await result.current.createAgentChat({ agentId: records.agent.id })).id;
    });
    rerender({});
  }
  const name = `test-${++drafts}`;
  await readDraft(name);
  const at = (place: string) => result.current.places[place]!;
  const here = () => at(kind);
  const isEdit = kind.startsWith('edit');
  const submit = (outgoing: Outgoing) => here().send(outgoing);
  return {
    platform,
    unmount,
    message: records.message,
    name,
    at,
    here,
    isEdit,
    write: (words: string) =>
      changeDraft(name, (draft) =>
        type(`<div>${words}</div>`)(isEdit ? startEdit(records.message, 'x')(draft) : draft),
      ),
    send: () => act(async () => sendDraft(name, submit)),
    tryAgain: () => act(() => tryAgain(getDraft(name)!.outbox[0]!, submit)),
    /** As long as nobody can tell, the member would be asked. */
    edit: () =>
      act(async () => {
        const [unsent] = getDraft(name)!.outbox as [Outgoing];
        if ((await hasArrived(unsent, here().find)) === false) takeBack(unsent, name);
      }),
    look: () => act(() => lookForUnsent(name, here().find)),
    /** How often the platform has the words. */
    async count(words: string) {
      const found = JSON.stringify(await get(here().list)).split(`"text":"${words}"`).length - 1;
      return found;
    },
    written: () => getShown(getDraft(name)!).text,
    unsent: () => getDraft(name)!.outbox.map(({ text }) => text),
  };
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});

const texts = ['comment', 'reply', 'message', 'thread', 'question to an agent'];
const kinds = [...texts, 'edit', 'edit above its thread'];
const isWrite = { path: '/v' };
const NO_ANSWER = { method: 'GET', path: '/v', body: '<html>Please log in' };
const pathOf = (url: string) => new URL(url).pathname.replace('/api/mobile', '');

test.each(kinds)('%s: the platform has each text once, or it waits unsent', async (kind) => {
  const { platform, unmount, isEdit, ...place } = await openPlace(kind);
  const method = isEdit ? 'PATCH' : 'POST';

  place.write('Refused');
  await platform.fail({ ...isWrite, method, status: 422, body: { message: 'No.' } });
  await place.send();
  expect([place.written(), place.unsent()]).toEqual(['', ['<div>Refused</div>']]);
  expect(await place.count('Refused')).toBe(0);
  expect(getDraft(place.name)!.outbox).toMatchObject([{ reason: 'No.' }]);
  await platform.control('recover', {});
  await place.edit();
  expect([place.written(), place.unsent()]).toEqual(['<div>Refused</div>', []]);

  place.write('Answer lost');
  await platform.fail({ ...isWrite, method, losesAnswer: true });
  await place.send();
  expect([place.unsent(), await place.count('Answer lost')]).toEqual([[], 1]);

  // On a line that stays dead nobody can look: it stays as it was sent.
  place.write('Nobody knows');
  await platform.fail(NO_ANSWER);
  await place.send();
  await place.edit();
  expect([place.written(), place.unsent()]).toEqual(['', ['<div>Nobody knows</div>']]);
  await platform.control('recover', {});
  await place.tryAgain();
  expect([place.unsent(), await place.count('Nobody knows')]).toEqual([[], 1]);
  unmount();
});

test.each(texts)('%s: what has arrived after all is no more unsent', async (kind) => {
  const { platform, unmount, ...place } = await openPlace(kind);
  const lose = async (words: string) => {
    place.write(words);
    await platform.fail({ ...isWrite, method: 'POST', losesAnswer: true });
    await platform.fail(NO_ANSWER);
    await place.send();
    await place.look();
    expect(place.unsent()).toHaveLength(1);
    await platform.control('recover', {});
  };
  // A room asks for its participants before the first message.
  place.write('First');
  await place.send();
  await lose('Yes');
  place.write('Half a thought');
  await place.look();
  expect([place.written(), place.unsent()]).toEqual(['<div>Half a thought</div>', []]);
  expect(showToast).toHaveBeenLastCalledWith(t('errors.hasArrived'));

  // The next "Yes" is another one.
  await lose('Yes');
  await place.edit();
  expect([place.written(), place.unsent()]).toEqual(['', []]);
  expect(await place.count('Yes')).toBe(2);
  unmount();
});

test('a "Yes" to Ben has not arrived when others got one', async () => {
  const { platform, unmount, at, ...place } = await openPlace('reply');
  const greet = (person: string, id: number) =>
    getMentionElementForRichTextInput({ name: person, sgid: `member-${id}`, randomMentionKey: '' });
  const toBen = `${greet('Ben', 2)} Yes`;
  place.write(toBen);
  await platform.fail({ ...isWrite, method: 'POST', status: 504, body: '<h1>Gateway Time-out' });
  await platform.fail(NO_ANSWER);
  await place.send();
  await platform.control('recover', {});

  const blob = {
    filename: 'plan.pdf',
    content_type: 'application/pdf',
    checksum: `${'a'.repeat(22)}==`,
  };
  const { signed_id: signedId } = await fetchRequest<DirectUploadResponse>(
    getDirectUploadUrl(),
    { method: 'POST', body: JSON.stringify({ blob: { ...blob, byte_size: 1 } }) },
    true,
  );
  const plan = { signedId } as ComposerAttachment;
  await act(async () => {
    await at('reply').send(write(`${greet('Dev', 4)} Yes`));
    await at('reply').send(write(toBen, { files: [plan] }));
    await at('comment').send(write(toBen));
  });
  await place.look();
  expect(place.unsent()).toHaveLength(1);
  await act(async () => at('reply').send(write(toBen)));
  await place.look();
  expect(place.unsent()).toEqual([]);
  unmount();
});

test('a text that may have arrived is not sent again, however long nobody can look', async () => {
  const { platform, unmount, ...place } = await openPlace('comment');
  place.write('Once');
  await platform.fail({ ...isWrite, method: 'POST', losesAnswer: true, times: 1 });
  await platform.fail({ method: 'GET', path: '/v', status: 429 });
  await place.send();
  await place.tryAgain();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  await place.tryAgain();
  clock.mockRestore();
  await platform.control('recover', {});
  expect([place.unsent(), await place.count('Once')]).toEqual([['<div>Once</div>'], 1]);
  unmount();
});

test.each(texts)('%s: what answers in place of the platform knows of no text', async (kind) => {
  const { platform, unmount, here, ...place } = await openPlace(kind);
  place.write('Once');
  await platform.fail({ ...isWrite, method: 'POST', losesAnswer: true, times: 1 });
  const path = pathOf(here().list);
  await platform.fail({ method: 'GET', path, status: 200, body: { message: 'Log in' } });
  await place.send();
  await place.tryAgain();
  await platform.control('recover', {});
  expect([place.unsent(), await place.count('Once')]).toEqual([['<div>Once</div>'], 1]);
  unmount();
});

test.each([
  ['bold', '<div><b>One two</b></div>'],
  ['in two lines', '<div>One</div><div>two</div>'],
])('an edit that only makes a text %s waits, too', async (_how, text) => {
  const { platform, unmount, name, ...place } = await openPlace('edit');
  place.write('One two');
  await place.send();
  place.write('One two');
  changeDraft(name, type(text));
  await platform.fail({ ...isWrite, method: 'PATCH', status: 504, body: '<h1>Gateway Time-out' });
  await place.send();
  expect(place.unsent()).toEqual([text]);
  unmount();
});

test('an edit keeps the film that the composer can not show, and is found with it', async () => {
  const { platform, unmount, here, message, ...place } = await openPlace('edit');
  const film = { type: 'embed', attrs: { sgid: 'embed-walk' } };
  message.rich_text_body = { body: { type: 'doc', content: [{ type: 'paragraph' }, film] } };
  place.write('A film');
  await platform.fail({ ...isWrite, method: 'PATCH', losesAnswer: true });
  await place.send();
  expect(place.unsent()).toEqual([]);
  const stored = (await getList<ChatRoomMessage>(here().list)).find(({ id }) => id === message.id);
  expect(stored?.rich_text_body?.body?.content).toMatchObject([{ type: 'paragraph' }, film]);
  unmount();
});

test.each([
  ['message', 'message'],
  ['thread', 'thread'],
  ['edit', 'message'],
])(
  '%s: what has arrived is found behind all that others have written since',
  async (kind, other) => {
    const { unmount, name, here, at, ...place } = await openPlace(kind);
    const chat = async () => {
      for (let left = 40; left > 0; left--) await act(() => at(other).send(write('Chatter')));
    };
    place.write('First');
    await place.send();
    await chat();
    place.write('Once only');
    let sent = write('');
    const since = Date.now();
    await act(async () => sendDraft(name, (outgoing) => here().send((sent = outgoing))));
    await chat();
    expect(await here().find({ ...sent, since })).toBeDefined();
    unmount();
  },
);

const message = { id: 1 } as ChatRoomMessage;
const fail = async () => Promise.reject(new Error(t('errors.requestFailed')));

test('an edit stands in front of a draft that stays as it is', async () => {
  await readDraft('edits');
  const change = (...changes: ((draft: Draft) => Draft)[]) =>
    changes.forEach((one) => changeDraft('edits', one));
  change(type('A draft'), startEdit(message, '<p>At 7</p>'));
  // Left as the editor shows it.
  change(noteShown('<div>At 7</div>'), type('<div>At 8</div>'));
  await sendDraft('edits', fail);
  expect(getDraft('edits')).toMatchObject({
    text: 'A draft',
    outbox: [{ text: '<div>At 8</div>' }],
  });
  // "Edit Message" goes on with what wasn't taken.
  change(startEdit(message, '<p>At 7</p>'));
  expect(getDraft('edits')).toMatchObject({ outbox: [] });
  expect(getShown(getDraft('edits')!)).toMatchObject({
    text: '<div>At 8</div>',
    edits: { message },
  });
  change(endEdit);
  expect(getShown(getDraft('edits')!).text).toBe('A draft');
});

test.each([
  ['', '<div>At 7</div>', '', ''],
  ['', '<div>At 8</div>', '<div>At 8</div>', ''],
  // No two texts are joined.
  ['A draft', '<div>At 8</div>', 'A draft', '<div>At 8</div>'],
])(
  'behind %p, the edit %p of a message that is deleted leaves %p',
  async (draft, edited, text, edit) => {
    const place = `deleted ${draft} ${edited}`;
    await readDraft(place);
    const begin = [type(draft), startEdit(message, '<div>At 7</div>'), type(edited)];
    begin.forEach((change) => changeDraft(place, change));
    forgetMessage({ communityId, chatRoomUuid: 'room', messageId: message.id });
    const left = getDraft(place)!;
    expect([left.text, left.edit?.text ?? '']).toEqual([text, edit]);
  },
);

test('a later text of a message takes the place of those that failed', async () => {
  await readDraft('later');
  const edit = (text: string) => {
    changeDraft('later', startEdit(message, 'At 7'));
    changeDraft('later', type(text));
  };
  edit('At 8');
  await sendDraft('later', fail);
  edit('At 9');
  await sendDraft('later', async () => null);
  expect(getDraft('later')).toMatchObject({ outbox: [] });
});

test('nothing comes into a field in which something stands', async () => {
  await readDraft('taken');
  changeDraft('taken', type('First'));
  await sendDraft('taken', async () => Promise.reject(new RefusedError('No')));
  changeDraft('taken', type('Second'));
  takeBack(getDraft('taken')!.outbox[0]!, 'taken');
  expect(getDraft('taken')).toMatchObject({ text: 'Second', outbox: [{ text: 'First' }] });
});

test('the name of whoever is not answered after all goes, and the words stay', () => {
  const greeting = '<div><mention sgid="ben">@Ben</mention>&nbsp;';
  const answers = { commentId: 1, greetedSgid: 'ben' };
  const end = (text: string) => endReply({ ...EMPTY, text, answers });
  expect(end(`${greeting}Yes</div>`)).toEqual({ ...EMPTY, text: '<div>Yes</div>' });
  expect(end(`${greeting}</div>`)).toEqual(EMPTY);
});
