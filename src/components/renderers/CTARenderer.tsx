import { type FlexAlignType, useColorScheme, View } from 'react-native';
import { useTheme } from 'styled-components/native';

import { RoundedButton } from '@/components/buttons/RoundedButton';
import { useOpenUrl } from '@/utils/links/useOpenUrl';

import { readAttribute, type TagProps } from './tagProps';

/** Authors say where the button stands in words of their own editor or in those of the layout. */
const ALIGNMENTS: Record<string, FlexAlignType | undefined> = {
  left: 'flex-start',
  start: 'flex-start',
  'flex-start': 'flex-start',
  center: 'center',
  right: 'flex-end',
  end: 'flex-end',
  'flex-end': 'flex-end',
};

/** A call to action: a button with the author's label and colour. */
export function CTARenderer({ tnode }: TagProps) {
  const { alignment = '', isfullwidth, label } = tnode.attributes;
  const url = readAttribute(tnode.attributes.url);
  const isFullWidth = isfullwidth === 'true';
  const { labels, invertedLabels } = useTheme();
  const isSystemDark = useColorScheme() === 'dark';
  const { openUrl } = useOpenUrl();
  return (
    <View
      style={{
        alignSelf: ALIGNMENTS[alignment] ?? 'auto',
        width: isFullWidth ? '100%' : undefined,
      }}
    >
      <RoundedButton
        title={readAttribute(label)}
        backgroundColor={readAttribute(tnode.attributes.backgroundcolor)}
        labelColor={isSystemDark ? labels.primary : invertedLabels.primary}
        isFullWidth={isFullWidth}
        onPress={() => {
          if (url) void openUrl(url);
        }}
      />
    </View>
  );
}
