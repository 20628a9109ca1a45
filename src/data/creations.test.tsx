import { act, renderHook, waitFor } from '@testing-library/react-native';

import { getCommunityBotProfilesUrl } from '@/api/urls/agentChats';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { getList } from '@/testing/ask';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useCreateAgentChat } from './agents/mutations';
import type { CommunityBotProfile } from './chat/records';
import { useCreateChatRoom } from './chat/roomMutations';
import type { NewLiveRoom } from './live/records';
import { useLiveApi } from './live/useLiveApi';
import { useReportContentApi } from './moderation/mutations';
import { useCommunityMemberContext } from './session/CommunityMemberContext';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');

/** What a member makes with a tap. */
function useCreations(agentId: number) {
  const { createAgentChat } = useCreateAgentChat();
  const { createChatRoom } = useCreateChatRoom();
  const { createLive } = useLiveApi();
  return {
    memberId: useCommunityMemberContext().currentCommunityMember?.id,
    'chat with an agent': () => createAgentChat({ agentId }),
    group: () =>
      createChatRoom({ chatRoom: { kind: 'group_chat', community_member_ids: [10002, 10004] } }),
    'live room': () => createLive({ name: 'Hello' } as NewLiveRoom),
  };
}

// Answers come while nothing is being acted.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

test.each(['chat with an agent', 'group', 'live room'] as const)(
  '%s: what the platform has stored counts, also when its answer is lost',
  async (kind) => {
    const platform = await signInToPlatform();
    const [agent] = await getList<CommunityBotProfile>(
      getCommunityBotProfilesUrl({ communityId: 1 }),
    );
    const { result, unmount } = renderHook(() => useCreations(agent!.id), { wrapper: InApp });
    await waitFor(() => expect(result.current.memberId).toBeGreaterThan(0));

    await platform.fail({ method: 'POST', path: '/v', losesAnswer: true });
    expect((await act(result.current[kind])).id).toBeGreaterThan(0);
    const sent = (await platform.takeRequests()).filter(({ method }) => method === 'POST');
    expect(sent).toHaveLength(1);
    unmount();
  },
);

test('what nobody can look up may have arrived: that is said', async () => {
  const platform = await signInToPlatform();
  const { result, unmount } = renderHook(() => useReportContentApi().reportContent, {
    wrapper: InApp,
  });
  const said = async () => {
    await act(() => expect(result.current({ reason: 'Other' } as never)).rejects.toThrow());
    return jest.mocked(showToast).mock.calls.splice(0).flat();
  };
  await platform.fail({ method: 'POST', path: '/v', losesAnswer: true, times: 1 });
  expect(await said()).toEqual([t('errors.noAnswer')]);
  await platform.fail({ method: 'POST', path: '/v', status: 422, times: 1 });
  expect(await said()).toEqual([t('errors.somethingWentWrong')]);
  unmount();
});
