import { PostItemSkeleton } from '@/components/skeleton/PostItemSkeleton';
import { useGetSpacesMemberById } from '@/data/members/activity';
import type { ScreenProps } from '@/routes/routes';

import { AccountSpaceListTemplate } from './AccountSpaceListTemplate';

/** The spaces that a member has joined. */
export function AccountSpaceListScreen({ route }: ScreenProps<'AccountSpaceListScreen'>) {
  const { spaces, isLoading, ...query } = useGetSpacesMemberById(route.params);
  if (isLoading) return <PostItemSkeleton backgroundColor="transparent" />;
  return <AccountSpaceListTemplate spaces={spaces} query={query} />;
}
