import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/query/queryClient';
import { getCommunityBotProfilesUrl } from '@/api/urls/agentChats';
import { getCourseSectionsUrl } from '@/api/urls/courses';
import { getSpaceBySlugUrl } from '@/api/urls/spaces';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { get, getList } from '@/testing/ask';
import { InApp, signInToPlatform } from '@/testing/platform';

import { useCreateAgentChat } from './agents/mutations';
import type { CommunityBotProfile } from './chat/records';
import { useCreateChatRoom } from './chat/roomMutations';
import { getLessons } from './courses/courseOrder';
import type { CourseSection } from './courses/records';
import { useQuizAttempt } from './courses/useQuizAttempt';
import type { NewLiveRoom } from './live/records';
import { useLiveApi } from './live/useLiveApi';
import { useCreateSupportTicket } from './members/support';
import { useReportContentApi } from './moderation/mutations';
import { useCommunityMemberContext } from './session/CommunityMemberContext';
import type { Space } from './spaces/records';

jest.mock('@/config/crashReporting/crashReporting');
jest.mock('@/device/alert/alert');
jest.mock('@/device/toast/showToast');

const communityId = 1;

/** What the sample community has to write about. */
async function findPlaces() {
  const [agent] = await getList<CommunityBotProfile>(getCommunityBotProfilesUrl({ communityId }));
  const spaceSlug = 'your-first-chair';
  const { id: courseId } = await get<Space>(getSpaceBySlugUrl({ communityId, spaceSlug }));
  const sections = await get<CourseSection[]>(getCourseSectionsUrl({ communityId, courseId }));
  const lesson = getLessons(sections).find(({ quiz }) => quiz)!;
  return { agent: agent!, courseId, lesson };
}

/** Everything that a member creates, with the words that tell one from another. */
function useCreations(places: Awaited<ReturnType<typeof findPlaces>>) {
  const { agent, courseId, lesson } = places;
  const { createAgentChat } = useCreateAgentChat();
  const { createChatRoom } = useCreateChatRoom();
  const { createLive } = useLiveApi();
  const { id: quizId, questions } = lesson.quiz!;
  const attempt = { attemptId: 0, quizId, courseId, lessonId: lesson.id, getAttemptEnabled: false };
  const { submitQuizAttempt } = useQuizAttempt(attempt);
  return {
    memberId: useCommunityMemberContext().currentCommunityMember?.id,
    'chat with an agent': () => createAgentChat({ agentId: agent.id }),
    group: () =>
      createChatRoom({ chatRoom: { kind: 'group_chat', community_member_ids: [10002, 10004] } }),
    'quiz attempt': () =>
      submitQuizAttempt({
        responses: questions.map(({ id, options }) => ({
          question_id: id,
          selected_options: [options[0]!.id],
        })),
      }),
    'live room': (words: string) => createLive({ name: words } as NewLiveRoom),
  };
}

// Answers come while nothing is being acted.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());
afterEach(() => queryClient.clear());

test.each(['chat with an agent', 'group', 'quiz attempt', 'live room'] as const)(
  '%s: what the platform has stored counts, also when its answer is lost',
  async (kind) => {
    const platform = await signInToPlatform();
    const places = await findPlaces();
    const { result, unmount } = renderHook(() => useCreations(places), { wrapper: InApp });
    await waitFor(() => expect(result.current.memberId).toBeGreaterThan(0));

    const create = () => result.current[kind]('Hello');
    await platform.fail({ method: 'POST', path: '/v', losesAnswer: true });
    expect((await act(create)).id).toBeGreaterThan(0);
    const sent = (await platform.takeRequests()).filter(({ method }) => method === 'POST');
    expect(sent).toHaveLength(1);
    unmount();
  },
);

test('what nobody can look up may have arrived: that is said', async () => {
  const platform = await signInToPlatform();
  const { result, unmount } = renderHook(
    () => [useReportContentApi().reportContent, useCreateSupportTicket().createSupportTicket],
    { wrapper: InApp },
  );
  const said = async () => {
    for (const send of result.current) {
      await act(() => expect(send({ reason: 'Other' } as never)).rejects.toThrow());
    }
    return jest.mocked(showToast).mock.calls.splice(0).flat();
  };
  await platform.fail({ method: 'POST', path: '/v', losesAnswer: true, times: 2 });
  expect(await said()).toEqual([t('errors.noAnswer'), t('errors.noAnswer')]);
  await platform.fail({ method: 'POST', path: '/v', status: 422, times: 2 });
  const refusal = t('errors.somethingWentWrong');
  expect(await said()).toEqual([refusal, refusal]);
  unmount();
});
