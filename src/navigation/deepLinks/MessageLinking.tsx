import { SpaceScreenSkeleton } from '@/components/skeleton/SpaceScreenSkeleton';
import type { ScreenProps } from '@/routes/routes';

import { useOpenLinkedRoom } from './useOpenLinkedRoom';

export function MessageLinking({ route }: ScreenProps<'MessageLinking'>) {
  useOpenLinkedRoom(route.params);
  return <SpaceScreenSkeleton />;
}
