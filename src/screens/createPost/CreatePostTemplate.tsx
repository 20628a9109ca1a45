import { useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { column } from '@/components/containers/column';
import { Input } from '@/components/inputs/Input';
import { FullPageSpinner } from '@/components/sheets/FullPageSpinner';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { scale } from '@/components/typography/scale';
import type { PostDraft } from '@/data/posts/PostDraftContext';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import type { Space } from '@/data/spaces/records';
import type { UploadAttachments } from '@/data/uploads/records';
import { t } from '@/i18n/translate';
import { InputWithMentions } from '@/richText/composer/mentionInput/InputWithMentions';
import { openVoiceNote } from '@/richText/composer/voiceNote/openVoiceNote';
import { VoiceNoteBar } from '@/richText/composer/voiceNote/VoiceNoteBar';
import { SpacePickerSheet } from '@/screens/shared/createPost/SpacePickerSheet';
import { SpaceRow } from '@/screens/shared/createPost/SpaceRow';

import { AttachmentBar } from './AttachmentBar';
import { CreatePostHeader } from './CreatePostHeader';

type CreatePostTemplateProps = {
  post: PostDraft;
  onChange: (changes: Partial<PostDraft>) => void;
  /** A field has lost its focus. */
  onBlur: () => void;
  space: Space | undefined;
  /** Those that the post may go to. */
  spaces: Space[];
  onSelectSpace: (space: Space) => void;
  uploads: UploadAttachments;
  isLoading: boolean;
  onCancel: () => void;
  onPost: () => void;
};

/** The form for a post with a title, a text and files. */
export function CreatePostTemplate({
  post,
  onChange,
  onBlur,
  space,
  spaces,
  onSelectSpace,
  uploads,
  isLoading,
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
  const hasContent = post.postBody !== '' || uploads.attachments.length > 0;
  const isAttaching = isRecording || uploads.isUploading;
  const canSendVoice = currentCommunityMember?.features?.voice_messages_enabled === true;
  return (
    <View style={[styles.page, { paddingTop: top, backgroundColor: background.primary }]}>
      <CreatePostHeader
        canPost={hasContent && !isAttaching && space !== undefined && !isLoading}
        onPressCancel={onCancel}
        onPressPost={onPost}
      />
      {!isKeyboardOpen && (
        <View style={column}>
          <SpaceRow space={space} onPress={openSpaces} />
        </View>
      )}
      <View style={styles.fields}>
        {/* Behind the fields, where a tap closes the keyboard. */}
        <Pressable accessible={false} onPress={Keyboard.dismiss} style={StyleSheet.absoluteFill} />
        <Input
          accessibilityLabel="Post Name Input"
          placeholder={t('createPost.titlePlaceholder')}
          backgroundColor="transparent"
          style={{ fontFamily: getFontFamily('700'), fontSize: scale(20) }}
          value={post.postName}
          onChangeText={(postName) => onChange({ postName })}
          onBlur={onBlur}
        />
        <View style={styles.body}>
          <InputWithMentions
            accessibilityLabel="Post Body Input"
            placeholder={t('createPost.writeSomething')}
            numberOfLines={15}
            inputMarginBottom={uploads.attachments.length > 0 ? 60 : 30}
            value={post.postBody}
            onChangeText={(postBody) => onChange({ postBody })}
            onBlur={onBlur}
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
      <SpacePickerSheet bottomSheetRef={spaceSheet} spaces={spaces} onSelect={onSelectSpace} />
      <FullPageSpinner isOpen={isLoading} />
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
