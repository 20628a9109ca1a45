import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { CommentIcon } from '@/components/icons/CommentIcon';
import { PostIcon } from '@/components/icons/PostIcon';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import type { AdvancedSearchRecord } from '@/data/search/records';

export function ResultIcon({ record }: { record: AdvancedSearchRecord }) {
  switch (record.type) {
    case 'space':
      return <SpaceEmoji source={record} />;
    case 'lesson':
      return <SpaceEmoji source={record.space} />;
    case 'post':
      return <PostIcon />;
    case 'event':
      return <CalendarIcon />;
    case 'comment':
      return <CommentIcon size={20} />;
    case 'community_member':
      return (
        <PhotoProfile name={record.name} source={{ uri: record.avatar_url ?? '' }} size="sm" />
      );
    default:
      return null;
  }
}
