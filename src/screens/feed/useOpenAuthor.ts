import { useNavigation } from '@react-navigation/native';

import type { Post } from '@/data/posts/records';

/** Leads to the profile of who wrote a post. */
export function useOpenAuthor({ author }: Pick<Post, 'author'>) {
  const navigation = useNavigation();
  return () => {
    const memberId = author?.community_member_id;
    if (memberId) navigation.navigate('MemberScreen', { memberId: String(memberId) });
  };
}
