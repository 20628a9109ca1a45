import { NavigationContext } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { CommunityScope } from '@/data/session/CommunityScope';
import { inBoundary, type ScreenLayoutProps } from '@/screens/shared/inBoundary';

import { useWayIntoCommunity } from './useWayIntoCommunity';

type InCommunityProps = {
  /** Absent: the current one. */
  communityId: number | string | undefined;
  children: ReactNode;
};

/** What is drawn inside belongs to the community, and so does what opens from there. */
export function InCommunity({ communityId, children }: InCommunityProps) {
  const navigation = useWayIntoCommunity(communityId);
  return (
    <NavigationContext value={navigation}>
      <CommunityScope communityId={communityId}>{children}</CommunityScope>
    </NavigationContext>
  );
}

/** The `screenLayout` of stacks whose screens may name a community in their params. */
export const inItsCommunity = (props: ScreenLayoutProps) => {
  const { communityId }: { communityId?: number | string } = { ...props.route.params };
  return inBoundary({
    ...props,
    children: <InCommunity communityId={communityId}>{props.children}</InCommunity>,
  });
};
