import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

import { RetryIcon } from '@/components/icons/RetryIcon';
import { CircularProgress } from '@/components/progress/CircularProgress';
import { useTheme } from '@/components/theme/useTheme';
import type { ComposerAttachment } from '@/data/uploads/records';
import { t } from '@/i18n/translate';

type UploadBadgeProps = {
  file: ComposerAttachment;
  onPressRetry: (id: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** How far the upload is, or the way to start a failed one again. */
export function UploadBadge({ file, onPressRetry, style }: UploadBadgeProps) {
  const { messaging } = useTheme();
  if (!file.hasFailed) return <CircularProgress value={file.progress} style={style} />;
  return (
    <TouchableOpacity
      accessibilityLabel={t('controls.retryUpload')}
      accessibilityRole="button"
      hitSlop={14}
      onPress={() => onPressRetry(file.id)}
      style={[styles.retry, { backgroundColor: messaging.red }, style]}
    >
      <RetryIcon color="white" size={14} />
    </TouchableOpacity>
  );
}

const RETRY_SIDE = 24;

const styles = StyleSheet.create({
  retry: {
    position: 'absolute',
    top: 16,
    left: 16,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: RETRY_SIDE,
    height: RETRY_SIDE,
    borderRadius: RETRY_SIDE / 2,
  },
});
