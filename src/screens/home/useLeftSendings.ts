import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useCommunityId } from '@/data/session/useCommunityId';
import { takeLeftSendings } from '@/data/writing/leftSendings';
import {
  getImagePostPlace,
  getInvitationsPlace,
  getPostPlace,
  SUPPORT_PLACE,
} from '@/data/writing/places';
import type { Outgoing } from '@/data/writing/records';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { readWritten } from '@/richText/composer/readWritten';
import type { AppNavigation } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';
import { getBeginning } from '@/utils/getBeginning';

/** The home screen loads its first pictures until then. */
const DELAY_MS = 3000;

function describe(outgoing: Outgoing) {
  const { post, choices = {} } = outgoing;
  const { name, description }: { name?: string; description?: string } = choices;
  const lines = [post?.title, name, readWritten(outgoing), description];
  return getBeginning(lines.filter(Boolean).join('\n'));
}

/**
 * Something may have been on its way when the app ended. Who takes it for sent has no reason to open
 * the place where it waits, which would look for it on the platform, so they hear of it here.
 */
export function useLeftSendings(isHomeReady: boolean) {
  const navigation = useNavigation<AppNavigation>();
  const communityId = useCommunityId();

  const look = useEffectEvent(async () => {
    const left = await takeLeftSendings();
    if (left.length === 0) return;
    /** Nobody comes by these, as they come by a chat or a post. */
    const forms = new Map([
      [getPostPlace(communityId), () => navigation.navigate('CreatePostScreen')],
      [
        getImagePostPlace(communityId),
        () =>
          navigation.navigate('FullScreenModalNavigator', {
            screen: 'CreatePostImageScreen',
            params: { post: undefined },
          }),
      ],
      [getInvitationsPlace(communityId), () => navigation.navigate('InviteMembersScreen')],
      [SUPPORT_PLACE, () => navigation.navigate('ContactScreen')],
    ]);
    const open = left.map(({ place }) => forms.get(place)).find(Boolean);
    showAlert(t('leftSendings.mayBeMissing'), left.map(describe).join('\n\n'), [
      { text: t('leftSendings.close'), style: 'cancel' },
      ...(open ? [{ text: t('leftSendings.open'), onPress: open }] : []),
    ]);
  });
  useEffect(() => {
    if (!isHomeReady) return;
    // Whoever writes somewhere by then would type the rest into the alert.
    const timer = setTimeout(
      () => whenInFront(navigation, () => void look().catch(() => {})),
      DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [isHomeReady, navigation]);
}
