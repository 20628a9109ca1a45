import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { CommentIcon } from '@/components/icons/CommentIcon';
import { FolderIcon } from '@/components/icons/FolderIcon';
import { PostIcon } from '@/components/icons/PostIcon';
import { TagIcon } from '@/components/icons/TagIcon';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import type { QuickSearchRecord } from '@/data/search/records';

export function SearchCardIcon({ record: { type, attributes } }: { record: QuickSearchRecord }) {
  switch (type) {
    case 'space':
      return <SpaceEmoji source={attributes} />;
    case 'space_group':
      return <FolderIcon />;
    case 'member_tag':
      return <TagIcon />;
    case 'post':
      return <PostIcon />;
    case 'comment':
      return <CommentIcon size={20} />;
    case 'community_member':
      return (
        <PhotoProfile
          name={attributes.name}
          source={{ uri: attributes.avatar_url ?? '' }}
          size="xs"
        />
      );
    default:
      return null;
  }
}
