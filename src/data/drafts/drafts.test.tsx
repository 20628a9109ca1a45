import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { getAgentChatMessagesUrl, getCommunityBotProfilesUrl } from '@/api/urls/agentChats';
import { getChatRoomMessages, getMessagesUrl } from '@/api/urls/chat';
import { getCommentsUrl } from '@/api/urls/comments';
import { getHomeUrl } from '@/api/urls/home';
import { getCommentsByMemberId } from '@/api/urls/members';
import { useCreateAgentChat } from '@/data/agents/mutations';
import { useFindSentAgentMessage, useSendAgentChatMessage } from '@/data/agents/sending';
import { beginEdit } from '@/data/chat/beginEdit';
import { useEditChatRoomMessage } from '@/data/chat/editing';
import type { ChatRoom, ChatRoomMessage, CommunityBotProfile } from '@/data/chat/records';
import { useSendChatMessageWithRichText } from '@/data/chat/sending';
import { useFindSentMessage } from '@/data/chat/useFindSentMessage';
import { useCommentAPostApi, useReplyACommentApi } from '@/data/comments/mutations';
import type { Comment } from '@/data/comments/records';
import { useFindSentComment } from '@/data/comments/useSendComment';
import type { Post } from '@/data/posts/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { get, getList } from '@/testing/ask';
import { write } from '@/testing/outgoing';
import { InApp, signInToPlatform } from '@/testing/platform';

import { leaveOut } from './afterSending';
import {
  endEditsOf,
  isUntouched,
  letIn,
  makeRoomFor,
  noteShown,
  reopen,
  startEdit,
  type,
} from './changes';
import { moveDraft } from './moveDraft';
import type { Draft, Outgoing } from './records';
import { endDoubts, type FindSent, sendDraft, takeBackLastRun } from './sending';
import { isNewer } from './sendOnce';
import { changeDraft, getDraft, NOTHING, readDraft } from './store';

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
        type(`<div>${words}</div>`)(
          isEdit && !draft.edits ? startEdit(records.message, 'x')(draft) : draft,
        ),
      ),
    send: () => act(() => sendDraft(name, (outgoing) => here().send(outgoing))),
    /** How often the platform has the words. */
    async count(words: string) {
      const found = JSON.stringify(await get(here().list)).split(`"text":"${words}"`).length - 1;
      return found;
    },
    written: () => getDraft(name)?.text,
  };
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => queryClient.clear());

const texts = ['comment', 'reply', 'message', 'thread', 'question to an agent'];
const kinds = [...texts, 'edit', 'edit above its thread'];
const isWrite = { path: '/v' };
const pathOf = (url: string) => new URL(url).pathname.replace('/api/mobile', '');

test.each(kinds)('%s: the platform has each text once, or the member has it back', async (kind) => {
  const { platform, unmount, isEdit, ...place } = await openPlace(kind);
  const method = isEdit ? 'PATCH' : 'POST';

  place.write('Refused');
  await platform.fail({ ...isWrite, method, status: 422, body: { message: 'No.' } });
  await place.send();
  expect([place.written(), await place.count('Refused')]).toEqual(['<div>Refused</div>', 0]);
  expect(showAlert).toHaveBeenCalledTimes(1);
  await platform.control('recover', {});

  place.write('Answer lost');
  await platform.fail({ ...isWrite, method, losesAnswer: true });
  await place.send();
  expect([place.written(), await place.count('Answer lost')]).toEqual(['', 1]);

  // On a line that stays dead nobody can look: the member has the words back, and is told.
  place.write('Nobody knows');
  await platform.fail({ method: 'GET', path: '/v', body: '<html>Please log in' });
  await place.send();
  expect(place.written()).toBe('<div>Nobody knows</div>');
  expect(showAlert).toHaveBeenLastCalledWith(expect.any(String), expect.any(String));
  await platform.control('recover', {});
  await place.send();
  expect([place.written(), await place.count('Nobody knows')]).toEqual(['', 1]);
  unmount();
});

test.each(kinds)('%s: words in doubt leave the field once they are seen', async (kind) => {
  const { platform, unmount, isEdit, name, here, ...place } = await openPlace(kind);
  // A room asks for its participants before the first message.
  place.write('First');
  await place.send();
  place.write('Yes');
  await platform.fail({ ...isWrite, method: isEdit ? 'PATCH' : 'POST', losesAnswer: true });
  await platform.fail({ method: 'GET', path: '/v', body: '<html>Please log in' });
  await place.send();
  await endDoubts(name, here().find);
  expect(place.written()).toBe('<div>Yes</div>');
  await platform.control('recover', {});
  place.write('Yes, sir');
  await act(() => endDoubts(name, here().find));
  place.write('Yes');
  // A place that is opened again puts an edit aside.
  if (kind === 'edit') changeDraft(name, reopen);
  await act(() => endDoubts(name, here().find));
  expect(getDraft(name)).toMatchObject({ text: '', aside: [] });
  expect(getDraft(name)?.edits).toBeUndefined();

  // The next "Yes" is another one.
  if (!isEdit) {
    place.write('Yes');
    await place.send();
    expect([place.written(), await place.count('Yes')]).toEqual(['', 2]);
  }
  unmount();
});

test.each(texts)('%s: of two equal texts each needs a record of its own', async (kind) => {
  const { platform, unmount, name, here, ...place } = await openPlace(kind);
  const sendTwice = () =>
    act(() =>
      Promise.all(
        [1, 2].map(() => {
          place.write('Yes');
          return sendDraft(name, (outgoing) => here().send(outgoing));
        }),
      ),
    );
  const failPosts = async () => {
    await platform.fail({ ...isWrite, method: 'POST', losesAnswer: true, times: 1 });
    await platform.fail({ ...isWrite, method: 'POST', status: 500, times: 1 });
  };
  await failPosts();
  await sendTwice();
  expect([place.written(), await place.count('Yes')]).toEqual(['<div>Yes</div>', 1]);
  await place.send();

  await failPosts();
  await platform.fail({ method: 'GET', path: pathOf(here().list), body: '<html>Please log in' });
  await sendTwice();
  await platform.control('recover', {});
  await place.send();
  expect([place.written(), await place.count('Yes')]).toEqual(['', 4]);
  unmount();
});

test.each(kinds)('%s: after a restart only what the platform lacks comes back', async (kind) => {
  const { platform, unmount, name, here, isEdit, ...place } = await openPlace(kind);
  place.write('Arrived');
  // Sent, and nobody was there for the answer.
  const { sent: _sent, aside: _aside, ...written } = getDraft(name)!;
  const leave = (words: string): Outgoing => ({
    ...write(words),
    ...written,
    text: write(words).text,
  });
  const left = [leave('Arrived'), leave('Lost')];
  await act(() => here().send(left[0]!));
  changeDraft(name, () => ({ ...NOTHING, aside: [], sent: isEdit ? left.slice(0, 1) : left }));
  await act(() => takeBackLastRun(name, here().find));
  expect(place.written()).toBe(isEdit ? '' : '<div>Lost</div>');
  expect(getDraft(name)!.sent).toEqual([]);
  expect(showToast).toHaveBeenCalledTimes(isEdit ? 0 : 1);

  // The same words once more are meant anew: what was there before is no proof.
  if (!isEdit) {
    place.write('Arrived');
    await platform.fail({ ...isWrite, method: 'POST', status: 500 });
    await place.send();
    expect(place.written()).toBe('<div>Arrived</div>');
  }
  unmount();
});

test('words that may have arrived are not sent again, however long nobody can look', async () => {
  const { platform, unmount, ...place } = await openPlace('comment');
  place.write('Once');
  await platform.fail({ ...isWrite, method: 'POST', losesAnswer: true, times: 1 });
  await platform.fail({ method: 'GET', path: '/v', status: 429 });
  await place.send();
  await place.send();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  await place.send();
  clock.mockRestore();
  await platform.control('recover', {});
  expect([place.written(), await place.count('Once')]).toEqual(['<div>Once</div>', 1]);
  unmount();
});

test.each(texts)('%s: what answers in place of the platform knows of no text', async (kind) => {
  const { platform, unmount, here, ...place } = await openPlace(kind);
  place.write('Once');
  await platform.fail({ ...isWrite, method: 'POST', losesAnswer: true, times: 1 });
  await platform.fail({
    method: 'GET',
    path: pathOf(here().list),
    status: 200,
    body: { message: 'Log in' },
  });
  await place.send();
  await place.send();
  await platform.control('recover', {});
  expect([place.written(), await place.count('Once')]).toEqual(['<div>Once</div>', 1]);
  unmount();
});

test('a message in doubt that is edited has arrived', async () => {
  const { platform, unmount, name, here, ...place } = await openPlace('message');
  place.write('Lunch?');
  await place.send();
  place.write('At 7');
  await platform.fail({ ...isWrite, method: 'POST', losesAnswer: true });
  await platform.fail({ method: 'GET', path: '/v', body: '<html>Please log in' });
  await place.send();
  await platform.control('recover', {});
  const messages = await getList<ChatRoomMessage>(here().list);
  const stored = messages.find((one) => JSON.stringify(one.rich_text_body).includes('At 7'))!;
  changeDraft(name, beginEdit(stored, '<p>At 7</p>'));
  expect(getDraft(name)).toMatchObject({ edits: { message: stored }, aside: [] });
  unmount();
});

test('what differs in its file, mention or target is another text', async () => {
  const { platform, unmount, name, ...place } = await openPlace('comment');
  const mention = (sgid: string) => `<div>Hi <mention sgid="${sgid}">@Ben</mention></div>`;
  const sendText = async (text: string) => {
    changeDraft(name, (draft) => ({ ...draft, text }));
    await place.send();
  };
  await platform.fail({ ...isWrite, method: 'POST', losesAnswer: true });
  await platform.fail({ method: 'GET', path: '/v', body: '<html>Please log in' });
  await sendText(mention('one'));
  await platform.control('recover', {});
  await sendText(mention('another'));
  const { length } = (await platform.takeRequests()).filter(({ method }) => method === 'POST');
  expect(length).toBe(2);
  expect(place.written()).toBe('');
  unmount();
});

test.each([
  ['bold', '<div><b>One two</b></div>'],
  ['in two lines', '<div>One</div><div>two</div>'],
])('an edit that only makes a text %s comes back, too', async (_how, text) => {
  const { platform, unmount, name, ...place } = await openPlace('edit');
  place.write('One two');
  await place.send();
  place.write('One two');
  changeDraft(name, type(text));
  await platform.fail({ ...isWrite, method: 'PATCH', status: 504, body: '<h1>Gateway Time-out' });
  await place.send();
  expect(place.written()).toBe(text);
  unmount();
});

test('an edit keeps the film that the composer can not show, and is found with it', async () => {
  const { platform, unmount, here, message, ...place } = await openPlace('edit');
  const film = { type: 'embed', attrs: { sgid: 'embed-walk' } };
  message.rich_text_body = { body: { type: 'doc', content: [{ type: 'paragraph' }, film] } };
  place.write('A film');
  await platform.fail({ ...isWrite, method: 'PATCH', losesAnswer: true });
  await place.send();
  expect(place.written()).toBe('');
  const stored = (await getList<ChatRoomMessage>(here().list)).find(({ id }) => id === message.id);
  expect(stored?.rich_text_body?.body?.content).toMatchObject([{ type: 'paragraph' }, film]);
  unmount();
});

test('only what has not arrived comes back, and goes out once', async () => {
  const { platform, unmount, name, ...place } = await openPlace('comment');
  const loseAnswers = () => platform.fail({ ...isWrite, method: 'POST', losesAnswer: true });
  const failLooks = () => platform.fail({ method: 'GET', path: '/v', body: '<html>Please log in' });
  place.write('One');
  await loseAnswers();
  await failLooks();
  await place.send();
  changeDraft(name, (draft) => type(`${draft.text}<div>Two</div>`)(draft));
  await platform.control('recover', {});

  // The first text is found before the second goes out; then the line dies again.
  await loseAnswers();
  const { fetch } = globalThis;
  globalThis.fetch = async (url, request) => {
    const answer = await fetch(url, request);
    if (request?.method === 'POST') await failLooks();
    return answer;
  };
  await place.send();
  await platform.control('recover', {});
  expect(place.written()).toBe('<div>Two</div>');
  await place.send();
  const counts = [await place.count('One'), await place.count('Two')];
  expect([place.written(), ...counts]).toEqual(['', 1, 1]);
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
    const longAgo = getDraft(name)?.newestId;
    await chat();
    place.write('Once only');
    let sent = write('');
    await act(() => sendDraft(name, (outgoing) => here().send((sent = outgoing))));
    await chat();
    expect(await here().find(sent)).toBeDefined();
    // Sent before the list had come: the device knew of nothing, or of something long ago.
    expect(await here().find({ ...sent, after: 0 })).toBeDefined();
    expect(await here().find({ ...sent, after: longAgo })).toBeDefined();
    unmount();
  },
);

test('a message that comes back leaves an edit that has only just begun', async () => {
  await readDraft('begun');
  const message = { id: 1 } as ChatRoomMessage;
  changeDraft('begun', type('Cake?'));
  await sendDraft('begun', async () => {
    changeDraft('begun', startEdit(message, 'At 7'));
    throw new Error(t('errors.requestFailed'));
  });
  expect(getDraft('begun')).toMatchObject({ edits: { message }, aside: [{ text: 'Cake?' }] });
});

test('a text comes back with its own target, and waits while the member answers somebody else', async () => {
  const name = 'targets';
  await readDraft(name);
  let refuse = (_error: Error) => {};
  changeDraft(name, (draft) => ({ ...draft, text: 'To Ben', answers: { commentId: 1 } }));
  const sending = sendDraft(name, () => new Promise((_resolve, reject) => (refuse = reject)));
  changeDraft(name, (draft) => ({ ...draft, text: 'To Chiara', answers: { commentId: 2 } }));
  refuse(new Error(t('errors.requestFailed')));
  await sending;
  expect(getDraft(name)).toMatchObject({ text: 'To Chiara', answers: { commentId: 2 } });
  jest.useFakeTimers();
  await sendDraft(name, async () => ({ id: 5 }));
  jest.runAllTimers();
  jest.useRealTimers();
  // The next words are meant for whoever they are written to, not for Ben.
  expect(getDraft(name)).toMatchObject({ text: '', aside: [{ text: 'To Ben' }] });
  changeDraft(name, letIn);
  expect(getDraft(name)).toMatchObject({ text: 'To Ben', answers: { commentId: 1 }, aside: [] });
});

test('a slow text is looked for among all records that a quicker one is not', async () => {
  const name = 'overtaken';
  await readDraft(name);
  let lose = (_error: Error) => {};
  changeDraft(name, type('Slow'));
  const slow = sendDraft(name, () => new Promise((_resolve, reject) => (lose = reject)));
  changeDraft(name, type('Quick'));
  await sendDraft(name, async () => ({ id: 7 }));
  lose(new Error('No answer'));
  await slow;
  const [sent] = getDraft(name)!.tries!;
  const created_at = new Date(Date.now() + 5000).toISOString();
  const found = [6, 7, 8].filter((id) => isNewer(sent!, { id, created_at }));
  expect(found).toEqual([6, 8]);
  // A platform may tell whole seconds.
  const sameSecond = `${new Date(sent!.since!).toISOString().slice(0, -5)}Z`;
  expect(isNewer(sent!, { id: 8, created_at: sameSecond })).toBe(true);
  // Next week's is another one, though it has the same words.
  const nextWeek = new Date(Date.now() + 7 * 24 * 3_600_000).toISOString();
  expect(isNewer(sent!, { id: 8, created_at: nextWeek })).toBe(false);
});

test('what has arrived after all says nothing about the same words once more', () => {
  const outgoing = write('Again');
  const { text, files } = outgoing;
  const shown = [text, `${text}<div><br></div>`, text.replace('</div>', '&nbsp;</div>')];
  for (const field of shown) {
    const written = { text: field, files, tries: [outgoing] };
    expect(leaveOut(written, outgoing)).toMatchObject({ text: '', tries: [] });
  }
});

test.each([
  ['before Send', false],
  ['after Send', true],
])('who only looks at an edit on its way has it back when it fails, %s', async (_when, isSent) => {
  const name = `looked at ${isSent}`;
  await readDraft(name);
  const message = { id: 1 } as ChatRoomMessage;
  let refuse = (_error: Error) => {};
  changeDraft(name, startEdit(message, 'At 7'));
  changeDraft(name, type('At 7, Ben'));
  const sending = sendDraft(name, () => new Promise((_, reject) => (refuse = reject)));
  changeDraft(name, startEdit(message, 'At 7, Ben'));
  if (isSent) await sendDraft(name, async () => null);
  refuse(new Error(t('errors.requestFailed')));
  await sending;
  expect(getDraft(name)).toMatchObject({ text: 'At 7, Ben', edits: { message }, aside: [] });
  expect(isUntouched(getDraft(name)!)).toBe(false);
});

test('an edit that was left as the editor shows it changes nothing', async () => {
  await readDraft('list');
  const html = '<ul><li><p>One</p></li><li><p>Two</p></li></ul>';
  changeDraft('list', startEdit({ id: 1 } as ChatRoomMessage, html));
  changeDraft('list', noteShown('<div>One</div><div>Two</div>'));
  expect(isUntouched(getDraft('list')!)).toBe(true);
  changeDraft('list', type('<div>One</div>'));
  expect(isUntouched(getDraft('list')!)).toBe(false);
});

test('an edit in which nothing was changed is nothing to take along', async () => {
  await readDraft('gone');
  await readDraft('next');
  changeDraft('gone', startEdit({ id: 1 } as ChatRoomMessage, 'At 7'));
  expect(await moveDraft('gone', 'next')).toBe(false);
  expect(getDraft('next')).toMatchObject({ text: '' });
});

const edits = { message: { id: 1 } as ChatRoomMessage, text: 'At 7' };
const answers = { commentId: 1, greetedSgid: 'ben' };
const greeting = '<div><mention sgid="ben">@Ben</mention>&nbsp;</div>';

test.each<[string, Partial<Draft>, boolean]>([
  ['an edit as it was', { text: 'At 7', edits }, false],
  ['an emptied edit', { text: '<br>', edits }, false],
  ['an emptied edit that came back', { text: '', edits, cameBack: 'At 8' }, false],
  ['a changed edit, which waits', { text: 'At 8', edits }, false],
  ['an edit in doubt, which waits', { text: 'At 8', edits, tries: [] }, false],
  ['a reply without a word', { text: greeting, answers }, false],
  ['a reply', { text: greeting.replace('</div>', 'Yes</div>'), answers }, true],
])('who comes back to %s', async (name, written, goesOn) => {
  await readDraft(name);
  changeDraft(name, (draft) => ({ ...draft, writtenAt: 0, ...written }));
  changeDraft(name, reopen);
  const {
    sent: _sent,
    aside: _aside,
    newestId: _newest,
    missed: _missed,
    ...left
  } = getDraft(name)!;
  expect(left).toEqual(goesOn ? expect.objectContaining({ text: written.text }) : NOTHING);
  expect(getDraft(name)!.aside).toMatchObject(name.endsWith('waits') ? [written] : []);
});

const inReply = (words: string) => greeting.replace('</div>', `${words}</div>`);

test.each([
  ['emptied letter by letter', [inReply('Ye'), inReply('Y'), greeting, ''], true],
  // The editor keeps a blank at the end of a line so.
  ['emptied word by word', [inReply('Yes,&nbsp;'), greeting, ''], true],
  ['written over', ['<div>L</div>', '<div>Lo</div>'], true],
  ['freed of the name in front', ['<div>Yes, do</div>'], false],
])('an old reply that is %s', async (name, steps, isOver) => {
  for (const writtenAt of [0, Date.now()]) {
    const place = `${name} ${writtenAt}`;
    await readDraft(place);
    changeDraft(place, (draft) => ({ ...draft, text: inReply('Yes, do'), answers, writtenAt }));
    changeDraft(place, reopen);
    for (const step of steps) changeDraft(place, type(step));
    // Whoever has just written it means to write to the same person.
    expect(getDraft(place)!.answers).toEqual(isOver && writtenAt === 0 ? undefined : answers);
  }
});

const chiara = { commentId: 1, greetedSgid: 'chiara' };

test.each([
  ['just now, to another one', 1, chiara, true],
  ['yesterday, to the same one', 1440, answers, true],
  // They were written to somebody else.
  ['yesterday, to another one', 1440, chiara, false],
])('what "Reply" does with words written %s', async (name, minutes, target, goesAlong) => {
  await readDraft(name);
  const writtenAt = Date.now() - minutes * 60_000;
  changeDraft(name, (draft) => ({ ...draft, text: 'Yes', answers, writtenAt }));
  changeDraft(name, reopen);
  changeDraft(name, makeRoomFor(target));
  expect(getDraft(name)).toMatchObject(
    goesAlong ? { text: 'Yes', aside: [] } : { text: '', aside: [{ text: 'Yes', answers }] },
  );
});

test('an edit ends with its message, but for new words', async () => {
  await readDraft('deleted');
  const end = () => changeDraft('deleted', endEditsOf(1));
  changeDraft('deleted', type('A draft'));
  changeDraft('deleted', startEdit({ id: 1 } as ChatRoomMessage, 'One'));
  end();
  expect(getDraft('deleted')).toEqual(expect.objectContaining({ text: 'A draft', aside: [] }));
  changeDraft('deleted', startEdit({ id: 1 } as ChatRoomMessage, 'One'));
  changeDraft('deleted', type('One, better'));
  end();
  expect(getDraft('deleted')).toMatchObject({ text: 'One, better', aside: [{ text: 'A draft' }] });
  expect(getDraft('deleted')).not.toHaveProperty('edits');
});

test('an edit leaves the draft alone, and may itself be interrupted', async () => {
  const name = 'edits';
  await readDraft(name);
  const message = (id: number) => ({ id }) as ChatRoomMessage;
  changeDraft(name, type('A draft'));
  changeDraft(name, startEdit(message(1), 'One'));
  changeDraft(name, type('One, better'));
  // One that was left as it was doesn't wait. The editor tells it in its own markup.
  changeDraft(name, startEdit(message(3), '<p>Three</p>'));
  changeDraft(name, type('<div>Three</div>'));
  changeDraft(name, startEdit(message(2), 'Two'));
  const sent: unknown[] = [];
  const send = () =>
    sendDraft(name, async ({ text, edits }) => {
      sent.push([text, edits?.message.id]);
      return null;
    });
  for (let count = 0; count < 3; count++) {
    // The next words are no part of a message that was left half changed: that waits.
    changeDraft(name, count === 2 ? startEdit(message(1), 'One') : letIn);
    // The second tap of a double tap sends nothing that waits.
    await Promise.all([send(), send()]);
  }
  expect(sent).toEqual([
    ['Two', 2],
    ['A draft', undefined],
    ['One, better', 1],
  ]);
});

test.each([
  ['is on its way', true],
  ['is being written', false],
])('an edit that fails does not come back over a later one that %s', async (_how, isSent) => {
  const name = `later edit ${isSent}`;
  await readDraft(name);
  const message = { id: 1 } as ChatRoomMessage;
  let refuse = (_error: Error) => {};
  const sendEdit = (from: string, text: string, send: () => Promise<null>) => {
    changeDraft(name, startEdit(message, from));
    changeDraft(name, type(text));
    return () => sendDraft(name, send);
  };
  const first = sendEdit(
    'At 7',
    'At 7, Ben',
    () => new Promise((_, reject) => (refuse = reject)),
  )();
  const send = sendEdit('<p>At 7, Ben</p>', 'At 7, Ben and Dev', async () => null);
  const second = isSent && send();
  refuse(new Error(t('errors.requestFailed')));
  await first;
  // Who gives the later one up still has the earlier.
  if (!isSent) expect(getDraft(name)?.aside).toMatchObject([{ text: 'At 7, Ben' }]);
  await (second || send());
  expect(getDraft(name)).toMatchObject({ text: '', sent: [], aside: [] });
});
