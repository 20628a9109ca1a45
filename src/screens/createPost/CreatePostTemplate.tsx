import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { column } from '@/components/containers/column';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { Space } from '@/data/spaces/records';
import { getUploadNotice } from '@/data/uploads/getUploadNotice';
import type { UploadAttachments } from '@/data/uploads/records';
import { t } from '@/i18n/translate';
import { InputWithMentions } from '@/richText/composer/mentionInput/InputWithMentions';
import { openVoiceNote } from '@/richText/composer/voiceNote/openVoiceNote';
import { VoiceNoteBar } from '@/richText/composer/voiceNote/VoiceNoteBar';

import { AttachmentBar } from './AttachmentBar';
import { CreatePostHeader } from './CreatePostHeader';
import { PostForm } from './PostForm';
import { SpacePickerSheet } from './SpacePickerSheet';
import { SpaceRow } from './SpaceRow';
import { TitleInput } from './TitleInput';

type CreatePostTemplateProps = {
  title: string;
  onChangeTitle: (title: string) => void;
  /** With a token for each mention. */
  text: string;
  onChangeText: (text: string) => void;
  space: Space | undefined;
  /** Those that the post may go to. */
  spaces: Space[];
  onSelectSpace: (space: Space) => void;
  uploads: UploadAttachments;
  isSending: boolean;
  onCancel: () => void;
  onPost: () => void;
};

/** The form for a post with a title, a text and files. */
export function CreatePostTemplate({
  title,
  onChangeTitle,
  text,
  onChangeText,
  space,
  spaces,
  onSelectSpace,
  uploads,
  isSending,
  onCancel,
  onPost,
}: CreatePostTemplateProps) {
  const { background } = useTheme();
  const { top } = useSafeAreaInsets();
  const { currentCommunityMember } = useCommunityMemberContext();
  const isKeyboardOpen = useKeyboardState(({ isVisible }) => isVisible);
  const [isRecording, setIsRecording] = useState(false);
  const spaceSheet = useRef<SheetHandle>(null);

  const openSpaces = () => spaceSheet.current?.present();
  const hasContent = text !== '' || uploads.attachments.length > 0;
  const isAttaching = isRecording || uploads.isUploading;
  const missing =
    (isRecording && t('chat.recordingAudio')) ||
    (uploads.isUploading && getUploadNotice(uploads.attachments)) ||
    (hasContent && !space && t('createPost.selectSpace')) ||
    (title !== '' && !hasContent && t('createPost.writeSomething'));
  const canSendVoice = currentCommunityMember?.features?.voice_messages_enabled === true;
  return (
    <View style={[styles.page, { paddingTop: top, backgroundColor: background.primary }]}>
      <CreatePostHeader
        isSending={isSending}
        canPost={hasContent && !isAttaching && space !== undefined && !isSending}
        missing={missing}
        onPressCancel={onCancel}
        onPressPost={onPost}
      />
      <PostForm isSending={isSending}>
        {!isKeyboardOpen && (
          <View style={column}>
            <SpaceRow space={space} onPress={openSpaces} />
          </View>
        )}
        <View style={styles.fields}>
          {/* Behind the fields, where a tap closes the keyboard. */}
          <Pressable
            accessible={false}
            onPress={Keyboard.dismiss}
            style={StyleSheet.absoluteFill}
          />
          <TitleInput value={title} onChange={onChangeTitle} />
          <View style={styles.body}>
            <InputWithMentions
              accessibilityLabel="Post Body Input"
              placeholder={t('createPost.writeSomething')}
              numberOfLines={15}
              inputMarginBottom={uploads.attachments.length > 0 ? 60 : 30}
              value={text}
              onChangeText={onChangeText}
            />
          </View>
        </View>
        <AnimatedKeyboardAwareView>
          {isRecording ? (
            <View style={styles.voiceNote}>
              <VoiceNoteBar
                onClose={() => setIsRecording(false)}
                onSubmit={(uri, duration) => {
                  setIsRecording(false);
                  uploads.attachVoiceNote(uri, duration);
                }}
              />
            </View>
          ) : (
            <AttachmentBar
              uploads={uploads}
              onPressMicrophone={
                canSendVoice ? () => openVoiceNote(() => setIsRecording(true)) : undefined
              }
            />
          )}
        </AnimatedKeyboardAwareView>
      </PostForm>
      <SpacePickerSheet bottomSheetRef={spaceSheet} spaces={spaces} onSelect={onSelectSpace} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // What is suggested for the text may reach over the buttons below.
  fields: { ...column, flex: 1, zIndex: 1, paddingTop: 10 },
  body: { flexShrink: 1, paddingHorizontal: 20, paddingTop: 8 },
  voiceNote: { paddingVertical: 8, paddingHorizontal: 16 },
});
