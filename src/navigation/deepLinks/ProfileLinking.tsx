import type { ScreenProps } from '@/routes/routes';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';
import { useLinkedCommunity } from './linkScreens';

/** The profile belongs to the link's community; the current one stays as it is. */
export function ProfileLinking({ route }: ScreenProps<'ProfileLinking'>) {
  const { memberId, communitySlug } = route.params;
  const communityId = String(useLinkedCommunity(communitySlug).communityId);
  return <EmbeddedScreen name="MemberScreen" paramsFromProps={{ communityId, memberId }} />;
}
