import { View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { PhotoProfileWithAccountBottomSheet } from '@/components/avatars/PhotoProfileWithAccountBottomSheet';
import { scale } from '@/components/typography/scale';

import { isContinued, type ShownMessage } from './shownMessage';

type ChatCardPhotoProfileProps = { chatMessage: ShownMessage; shouldGroupMessage: boolean };

export function ChatCardPhotoProfile({
  chatMessage,
  shouldGroupMessage,
}: ChatCardPhotoProfileProps) {
  const { id, sender } = chatMessage;
  if (isContinued(chatMessage, shouldGroupMessage)) return <View style={{ width: scale(40) }} />;
  if (sender?.id) {
    return (
      <PhotoProfileWithAccountBottomSheet
        author={sender}
        testId={`chat-card-${id}-photo-with-bottom-sheet`}
      />
    );
  }
  return (
    <PhotoProfile
      name={sender?.name}
      source={{ uri: sender?.avatar_url ?? '' }}
      size="md"
      testID={`chat-card-${id}-photo-profile`}
    />
  );
}
