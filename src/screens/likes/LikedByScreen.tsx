/*
 * Shows the members behind a count and puts the count into the navigation header. The route brings
 * what the previous screen already knew, a few members and the total, while the query loads the
 * full list.
 */
import { useLayoutEffect } from 'react';

import { HeartIcon } from '@/components/icons/HeartIcon';
import { PeopleIcon } from '@/components/icons/PeopleIcon';
import { useTheme } from '@/components/theme/useTheme';
import { useMemberListApi } from '@/data/members/queries';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { ReactionListTemplate } from '@/screens/members/list/ReactionListTemplate';
import { CountTitle, CountTitleSkeleton } from '@/screens/shared/header/CountTitle';

/** Who liked a post or a comment, or who attends an event. */
export function LikedByScreen({ navigation, route }: ScreenProps<'LikedByScreen'>) {
  const { contentId, contentType, firstThreeMembers, totalCount } = route.params;
  const { memberList, isLoading, ...query } = useMemberListApi({ contentId, contentType });

  // A layout effect sets the header before the screen is painted. It runs again when `isLoading`
  // changes, which replaces the skeleton with the title. The number is the total from the route,
  // not the length of the loaded list.
  useLayoutEffect(() => {
    const title = <LikesTitle isEvent={contentType === 'event'} count={totalCount} />;
    navigation.setOptions({ headerTitle: () => (isLoading ? <CountTitleSkeleton /> : title) });
  }, [navigation, contentType, totalCount, isLoading]);

  // The members from the route fill the list until the query has some of its own, and they stay if
  // it ends with none.
  return (
    <ReactionListTemplate
      query={query}
      memberList={memberList.length > 0 ? memberList : firstThreeMembers}
      isLoading={isLoading}
    />
  );
}

/**
 * Any content type other than an event gets the heart and the text for likes.
 */
function LikesTitle({ isEvent, count }: { isEvent: boolean; count: number }) {
  const { labels } = useTheme();
  const Icon = isEvent ? PeopleIcon : HeartIcon;
  const text = isEvent ? 'membersBottomSheet.participants' : 'membersBottomSheet.likes';
  return (
    <CountTitle count={t(text, { count })}>
      <Icon size={20} color={labels.primary} />
    </CountTitle>
  );
}
