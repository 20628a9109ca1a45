import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { column } from '@/components/containers/column';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { TopicData } from '@/data/spaces/lockScreenRecords';
import type { Space } from '@/data/spaces/records';
import { getUploadNotice } from '@/data/uploads/getUploadNotice';
import type { ComposerAttachment } from '@/data/uploads/records';
import { t } from '@/i18n/translate';
import { InputWithMentions } from '@/richText/composer/mentionInput/InputWithMentions';
import { PostForm } from '@/screens/createPost/PostForm';
import { SpacePickerSheet } from '@/screens/createPost/SpacePickerSheet';
import { SpaceRow } from '@/screens/createPost/SpaceRow';

import { PostImageHeader } from '../PostImageHeader';
import { PostPreview } from './PostPreview';
import { TopicRow } from './TopicRow';
import { TopicSheet } from './TopicSheet';

type CreatePostImageCaptionTemplateProps = {
  /** As they were cut, and how far their uploads are. */
  images: ComposerAttachment[];
  /** With a token for each mention. */
  text: string;
  onChangeText: (text: string) => void;
  topics: TopicData[];
  onChangeTopics: (topics: TopicData[]) => void;
  /** Where the post goes, or is. */
  space: Space | undefined;
  /** Those that the post may go to. */
  spaces: Space[];
  onSelectSpace: (space: Space) => void;
  isEditing: boolean;
  isSending: boolean;
  onCancel: () => void;
  onPressPreview: () => void;
  onRetryUpload: (id: string) => void;
  onSubmitImagePost: () => void;
};

export function CreatePostImageCaptionTemplate({
  images,
  text,
  onChangeText,
  topics,
  onChangeTopics,
  space,
  spaces,
  onSelectSpace,
  isEditing,
  isSending,
  onCancel,
  onPressPreview,
  onRetryUpload,
  onSubmitImagePost,
}: CreatePostImageCaptionTemplateProps) {
  const { background, labels } = useTheme();
  const spaceSheet = useRef<SheetHandle>(null);
  const topicSheet = useRef<SheetHandle>(null);
  const scrollView = useRef<ScrollView>(null);
  const isKeyboardOpen = useKeyboardState(({ isVisible }) => isVisible);
  useEffect(() => {
    if (isKeyboardOpen) scrollView.current?.scrollToEnd({ animated: true });
  }, [isKeyboardOpen]);

  const areUploaded = images.length > 0 && images.every(({ isUploaded }) => isUploaded);
  const canPost = areUploaded && !isSending && (isEditing || space !== undefined);
  const missing =
    (!areUploaded && getUploadNotice(images)) ||
    (!isEditing && !space && t('createPost.selectSpace'));
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <PostImageHeader
        title={t(isEditing ? 'createPost.editPost' : 'createPost.title')}
        useArrowLeftAsCancel
        onCancel={onCancel}
        nextButtonText={t(isEditing ? 'createPost.save' : 'createPost.post')}
        nextButtonDisabled={!canPost}
        missing={missing}
        nextButtonOnPress={onSubmitImagePost}
      />
      <PostForm isSending={isSending}>
        <AnimatedKeyboardAwareView>
          <ScrollView
            ref={scrollView}
            style={styles.body}
            contentContainerStyle={column}
            keyboardShouldPersistTaps="handled"
          >
            <PostPreview images={images} onPress={onPressPreview} onRetryUpload={onRetryUpload} />
            {!isEditing && <SpaceRow space={space} onPress={() => spaceSheet.current?.present()} />}
            {space && <TopicRow topics={topics} onPress={() => topicSheet.current?.present()} />}
            <View style={styles.caption}>
              <Display type="subhead-semibold" textAlign="left" color={labels.secondary}>
                {t('createPost.addCaption')}
              </Display>
              <InputWithMentions
                accessibilityLabel="Post Body Input"
                placeholder={t('createPost.writeSomething')}
                attributeToUse="sgid"
                numberOfLines={4}
                value={text}
                onChangeText={onChangeText}
              />
            </View>
          </ScrollView>
        </AnimatedKeyboardAwareView>
      </PostForm>
      <SpacePickerSheet bottomSheetRef={spaceSheet} spaces={spaces} onSelect={onSelectSpace} />
      <TopicSheet
        bottomSheetRef={topicSheet}
        spaceId={space?.id}
        selectedTopics={topics}
        setSelectedTopics={onChangeTopics}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1 },
  caption: { gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
});
