import { useNavigation } from '@react-navigation/native';

import { sayRefusal } from '@/api/sayRefusal';
import type { AdvancedSearchRecord } from '@/data/search/records';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { getSpaceScreenBySpaceId } from '@/data/spaces/getSpaceScreen';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { navigateTo } from '@/routes/navigateTo';
import type { AppNavigation, Target } from '@/routes/routes';

/** Leads from a result to its own screen. */
export function useOpenResult() {
  const navigation = useNavigation<AppNavigation>();
  const { currentCommunity } = useCommunityContext();
  const communityId = String(currentCommunity?.id ?? '');

  return async function openResult(record: AdvancedSearchRecord) {
    if (record.type === 'space') {
      const target = await getSpaceScreenBySpaceId(record.id, communityId).catch(sayRefusal);
      if (target && navigation.isFocused()) navigateTo(navigation, target);
      return;
    }
    const target = getTarget(record, communityId);
    if (target) navigateTo(navigation, target);
    else showAlert(t('search.notSupported'));
  };
}

function getTarget(record: AdvancedSearchRecord, communityId: string): Target | undefined {
  const { id } = record;
  switch (record.type) {
    case 'post':
    case 'event':
      return {
        screen: 'PostDetailsScreen',
        params: { postId: id, communityId, spaceId: record.space?.id },
      };
    case 'community_member':
      return { screen: 'MemberScreen', params: { memberId: String(id) } };
    case 'comment':
      return {
        screen: 'SingleCommentScreen',
        params: {
          // A reply shows beneath its comment.
          commentId: record.parent_comment_id || id,
          postId: record.post_id,
          spaceId: record.space_id,
        },
      };
    case 'lesson':
      return record.space
        ? {
            screen: 'CourseLesson',
            params: { courseId: record.space.id, lessonId: id },
          }
        : undefined;
    default:
      return undefined;
  }
}
