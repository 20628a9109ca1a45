import { act, renderHook, waitFor } from '@testing-library/react-native';

import { write } from '@/testing/outgoing';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useAgentChatPauseAi, useAgentChatResumeAi, useCreateAgentChat } from './mutations';
import {
  useAgentChatMessages,
  useGetAgentChatDetails,
  useGetCommunityBotProfiles,
} from './queries';
import { mountAgentChatRequestBody, useSendAgentChatMessage } from './sending';

jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');
jest.mock('@/config/crashReporting/crashReporting');

beforeEach(() => {
  jest.clearAllMocks();
  // Answers come while nothing is being acted.
  jest.spyOn(console, 'error').mockImplementation();
});

async function openChat() {
  const platform = await signInToPlatform();
  let chatId = 0;
  const { result, rerender, unmount } = renderHook(
    () => ({
      agents: useGetCommunityBotProfiles({}).botProfiles,
      create: useCreateAgentChat().createAgentChat,
      chat: useGetAgentChatDetails({ chatId }).agentChatDetails,
      messages: useAgentChatMessages({ chatId }).messages,
      send: useSendAgentChatMessage({ chatId }).mutateAsync,
      pause: useAgentChatPauseAi().pauseAgentChatAi,
      resume: useAgentChatResumeAi().resumeAgentChatAi,
    }),
    { wrapper: InApp },
  );
  await waitFor(() => expect(result.current.agents.length).toBeGreaterThan(0));
  const [agent] = result.current.agents;
  await act(async () => {
    chatId = (await result.current.create({ agentId: agent!.id })).id;
  });
  rerender({});
  await waitFor(() => expect(result.current.chat?.community_bot_profile).toEqual(agent));
  return { platform, result, unmount, chatId };
}

test('a message shows at once, once, and leaves the chat when it cannot be sent', async () => {
  const { platform, result, unmount } = await openChat();
  const texts = () =>
    result.current.messages.map(({ body }) => body.body?.content[0]?.content?.[0]?.text);
  const send = async (words: string) => {
    let answer = Promise.resolve<unknown>(undefined);
    await act(async () => {
      answer = result.current.send(write(words));
      answer.catch(() => {});
    });
    return () => answer;
  };

  const giveAnswer = platform.hold('POST', '/messages');
  let getAnswer = await send('Hello');
  await waitFor(() => expect(texts()).toEqual(['Hello']));
  expect(result.current.messages[0]!.id).toBeLessThan(0);
  giveAnswer();
  await act(getAnswer);
  await waitFor(() => expect(result.current.messages[0]!.id).toBeGreaterThan(0));
  expect(texts()).toEqual(['Hello']);

  // The platform may have nothing to tell.
  await platform.fail({ method: 'POST', path: '/messages', status: 200, body: {}, times: 1 });
  getAnswer = await send('Heard?');
  await act(getAnswer);
  await waitFor(() => expect(texts()).toEqual(['Hello']));

  await platform.fail({ method: 'POST', path: '/messages', status: 500 });
  getAnswer = await send('Lost?');
  await act(() => expect(getAnswer()).rejects.toThrow());
  await waitFor(() => expect(texts()).toEqual(['Hello']));
  unmount();
});

test('the chat knows whether its agent is paused', async () => {
  const { result, unmount, chatId } = await openChat();
  await act(() => result.current.pause({ chatId }));
  await waitFor(() => expect(result.current.chat?.ai_snoozed).toBe(true));
  await act(() => result.current.resume({ chatId }));
  await waitFor(() => expect(result.current.chat?.ai_snoozed).toBe(false));
  unmount();
});

test('the request that sends a message', () => {
  const paragraph = { type: 'paragraph', content: [{ type: 'text', text: 'Hi' }] };
  expect(mountAgentChatRequestBody('', '<div>Hi</div>', [])).toBe(
    JSON.stringify({
      chat_room_participant_id: '',
      attachments: [],
      body: { body: { type: 'doc', content: [paragraph] } },
    }),
  );
});
