import { useGetPostBySlugUrl } from '@/data/posts/queries';
import { CommunityProvider, useCommunityContext } from '@/data/session/CommunityContext';
import { TipTapBody } from '@/richText/view/TipTapBody';

import { address } from '../address';

/** A post as the local platform sends it to the member who is signed in there. */
export const Section = () => (
  <CommunityProvider>
    <PostBody />
  </CommunityProvider>
);

function PostBody() {
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const [spaceSlug = '', postSlug = ''] = address.post?.split('/') ?? [];
  const { post } = useGetPostBySlugUrl({ communityId, spaceSlug, postSlug });
  return post?.tiptap_body ? <TipTapBody body={post.tiptap_body} /> : null;
}
