import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { useGetPostBySlugUrl } from '@/data/posts/queries';
import { CommunityProvider, useCommunityContext } from '@/data/session/CommunityContext';
import { renderTipTapBody } from '@/richText/view/renderTipTapBody';

import { address } from '../address';

/** A post as the local platform sends it to the member who is signed in there. */
export const Section = () => (
  <CommunityProvider>
    <PostBody />
  </CommunityProvider>
);

function PostBody() {
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();
  const communityId = useCommunityContext().currentCommunity?.id ?? 0;
  const [spaceSlug = '', postSlug = ''] = address.post?.split('/') ?? [];
  const { post } = useGetPostBySlugUrl({ communityId, spaceSlug, postSlug });
  return post?.tiptap_body
    ? renderTipTapBody(post.tiptap_body, theme, showActionSheet, openUrl)
    : null;
}
