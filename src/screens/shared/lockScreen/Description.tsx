import { View } from 'react-native';

import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { RichTextBody } from '@/data/richText/records';
import { renderTipTapBody } from '@/richText/view/renderTipTapBody';

export function Description({ block }: { block: RichTextBody }) {
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();
  return (
    <View style={{ paddingHorizontal: 20 }}>
      {renderTipTapBody(block, theme, showActionSheet, openUrl, true)}
    </View>
  );
}
