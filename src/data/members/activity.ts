import { getCommentsByMemberId, getPostsByMemberId, getSpacesByMemberId } from '@/api/urls/members';
import { MEMBER_COMMENTS_KEY } from '@/data/comments/keys';
import type { Comment } from '@/data/comments/records';
import { MEMBER_POSTS_KEY } from '@/data/posts/keys';
import type { Post } from '@/data/posts/records';
import { useCommunityList } from '@/data/session/useCommunityQuery';
import type { Space } from '@/data/spaces/records';
import { toRecordId } from '@/utils/toRecordId';

type OfMember = { memberId: number | string };

/** The id in the key is a number, like in the keys that likes and bookmarks patch. */
function useActivity<T extends { id?: unknown }>(
  name: string,
  getUrl: typeof getPostsByMemberId,
  { memberId = 0 }: Partial<OfMember>,
) {
  return useCommunityList<T>(
    [name, toRecordId(memberId)],
    (communityId, pageParam) => getUrl({ communityId, memberId, pageParam }),
    { enabled: Boolean(memberId) },
  );
}

export function useGetCommentsMemberById(member: OfMember) {
  const { records: comments, ...list } = useActivity<Comment>(
    MEMBER_COMMENTS_KEY,
    getCommentsByMemberId,
    member,
  );
  return { comments, ...list };
}

export function useGetPostsByMemberId(member: OfMember) {
  const { records: posts, ...list } = useActivity<Post>(
    MEMBER_POSTS_KEY,
    getPostsByMemberId,
    member,
  );
  return { posts, ...list };
}

export function useGetSpacesMemberById(member: OfMember) {
  const { records: spaces, ...list } = useActivity<Space>(
    'get-spaces-by-member-id',
    getSpacesByMemberId,
    member,
  );
  return { spaces, ...list };
}
