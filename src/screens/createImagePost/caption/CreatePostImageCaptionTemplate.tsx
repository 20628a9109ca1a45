import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { column } from '@/components/containers/column';
import { FullPageSpinner } from '@/components/sheets/FullPageSpinner';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Space } from '@/data/spaces/records';
import type { CroppedPostImage } from '@/data/uploads/records';
import { t } from '@/i18n/translate';
import { InputWithMentions } from '@/richText/composer/mentionInput/InputWithMentions';
import { SpacePickerSheet } from '@/screens/shared/createPost/SpacePickerSheet';
import { SpaceRow } from '@/screens/shared/createPost/SpaceRow';

import { PostImageHeader } from '../PostImageHeader';
import type { Written } from '../unfinishedPost';
import { type ImageUploads, PostPreview } from './PostPreview';
import { TopicRow } from './TopicRow';
import { TopicSheet } from './TopicSheet';

type CreatePostImageCaptionTemplateProps = {
  images: CroppedPostImage[];
  uploads: ImageUploads;
  written: Written;
  onChange: (changes: Partial<Written>) => void;
  /** Where the post goes, or is. */
  space: Space | undefined;
  /** Those that the post may go to. */
  spaces: Space[];
  isEditing: boolean;
  isLoading: boolean;
  onCancel: () => void;
  onPressPreview: () => void;
  onSubmitImagePost: () => void;
};

export function CreatePostImageCaptionTemplate({
  images,
  uploads,
  written,
  onChange,
  space,
  spaces,
  isEditing,
  isLoading,
  onCancel,
  onPressPreview,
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

  const canPost = uploads.areUploaded && !isLoading && (isEditing || space !== undefined);
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <PostImageHeader
        title={t(isEditing ? 'createPost.editPost' : 'createPost.title')}
        useArrowLeftAsCancel
        onCancel={onCancel}
        nextButtonText={t(isEditing ? 'createPost.save' : 'createPost.post')}
        nextButtonDisabled={!canPost}
        nextButtonOnPress={onSubmitImagePost}
      />
      <AnimatedKeyboardAwareView>
        <ScrollView
          ref={scrollView}
          style={styles.body}
          contentContainerStyle={column}
          keyboardShouldPersistTaps="handled"
        >
          <PostPreview images={images} uploads={uploads} onPress={onPressPreview} />
          {!isEditing && <SpaceRow space={space} onPress={() => spaceSheet.current?.present()} />}
          {space && (
            <TopicRow topics={written.topics} onPress={() => topicSheet.current?.present()} />
          )}
          <View style={styles.caption}>
            <Display type="subhead-semibold" textAlign="left" color={labels.secondary}>
              {t('createPost.addCaption')}
            </Display>
            <InputWithMentions
              accessibilityLabel="Post Body Input"
              placeholder={t('createPost.writeSomething')}
              attributeToUse="sgid"
              numberOfLines={4}
              value={written.postBody}
              onChangeText={(postBody) => onChange({ postBody })}
            />
          </View>
        </ScrollView>
      </AnimatedKeyboardAwareView>
      <SpacePickerSheet
        bottomSheetRef={spaceSheet}
        spaces={spaces}
        onSelect={(chosen) => {
          // Another space has topics of its own.
          if (chosen.id !== space?.id) onChange({ space: chosen, topics: [] });
        }}
      />
      <TopicSheet
        bottomSheetRef={topicSheet}
        spaceId={space?.id}
        selectedTopics={written.topics}
        setSelectedTopics={(topics) => onChange({ topics })}
      />
      <FullPageSpinner isOpen={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1 },
  caption: { gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
});
