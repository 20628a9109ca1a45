import type { ScreenProps } from '@/routes/routes';

import { EmbeddedScreen } from '../groups/EmbeddedScreen';

/** The profile opens in the current community. */
export function ProfileLinking({ route }: ScreenProps<'ProfileLinking'>) {
  const { memberId } = route.params;
  return <EmbeddedScreen name="MemberScreen" paramsFromProps={{ memberId }} />;
}
