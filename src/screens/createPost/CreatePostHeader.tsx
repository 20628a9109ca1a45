import { StyleSheet, View } from 'react-native';

import { Button, ButtonVariants } from '@/components/buttons/Button';
import { WhyDisabled } from '@/components/buttons/WhyDisabled';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { BarTexts } from '@/components/typography/textGrowth';
import { t } from '@/i18n/translate';

type CreatePostHeaderProps = {
  /** Who closed the form now would take the post for given up. */
  isSending: boolean;
  canPost: boolean;
  /** Why a post that is written can't be published yet. */
  missing: string | false | undefined;
  onPressCancel: () => void;
  onPressPost: () => void;
};

export function CreatePostHeader({
  isSending,
  canPost,
  missing,
  onPressCancel,
  onPressPost,
}: CreatePostHeaderProps) {
  const { background, border, labels } = useTheme();
  return (
    <BarTexts>
      <View style={[styles.row, { borderColor: border.primary }]}>
        <Button
          {...look}
          title={t('createPost.cancel')}
          isDisabled={isSending}
          onPress={onPressCancel}
        />
        <View style={styles.title}>
          <Headline type="semibold" color={labels.primary} numberOfLines={1} selectable={false}>
            {t('createPost.title')}
          </Headline>
        </View>
        <WhyDisabled reason={missing}>
          <Button
            {...look}
            accessibilityLabel="Submit Post Button"
            isDisabled={!canPost}
            onPress={onPressPost}
          >
            <Display
              type={canPost ? 'subhead-bold' : 'subhead'}
              color={canPost ? background.brand : labels.tertiary}
            >
              {t('createPost.post')}
            </Display>
          </Button>
        </WhyDisabled>
      </View>
    </BarTexts>
  );
}

const look = {
  variant: ButtonVariants.plain,
  hasFlexibleWidth: true,
  noPadding: true,
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
  title: { flex: 1 },
});
