import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { getImagePostPlace, getPostPlace } from '@/data/drafts/places';
import { takeBackLastRun } from '@/data/drafts/sending';
import { readDraft } from '@/data/drafts/store';
import { useFindSentPost } from '@/data/posts/creation';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

/** The home screen loads its first pictures until then. */
const DELAY_MS = 3000;

/**
 * A post may have been on its way when the app ended. Who takes it for published has no reason to open
 * its form, so they hear of it here, unless it has arrived.
 */
export function useLeftPosts(isHomeReady: boolean) {
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();
  const findSent = useFindSentPost();
  // `findSent` looks for the member's own posts, so the member must be known.
  const isKnown = Boolean(useCommunityMemberContext().currentCommunityMember);

  const look = useEffectEvent(async () => {
    const forms = [
      {
        place: getPostPlace(communityId),
        open: () => navigation.navigate('CreatePostScreen', { space: undefined }),
      },
      {
        place: getImagePostPlace(communityId),
        open: () =>
          navigation.navigate('FullScreenModalNavigator', {
            screen: 'CreatePostImageScreen',
            params: { post: undefined },
          }),
      },
    ];
    for (const { place, open } of forms) {
      await readDraft(place);
      await takeBackLastRun(place, findSent, () =>
        showAlert(t('createPost.mayBeMissing'), undefined, [
          { text: t('createPost.cancel'), style: 'cancel' },
          { text: t('createPost.editPost'), onPress: open },
        ]),
      );
    }
  });
  const canLook = isHomeReady && isKnown;
  useEffect(() => {
    if (!canLook) return;
    const timer = setTimeout(() => void look(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [canLook]);
}
