import { type FlexAlignType, useColorScheme, View } from 'react-native';

import { RoundedButton } from '@/components/buttons/RoundedButton';
import { isVisibleOn } from '@/components/theme/colors';
import { useTheme } from '@/components/theme/useTheme';
import { useOpenUrl } from '@/data/links/useOpenUrl';

import { readAttribute, type TagProps } from './tagProps';

/** Authors say where the button stands in words of their own editor or in those of the layout. */
const ALIGNMENTS = new Map<string, FlexAlignType>([
  ['left', 'flex-start'],
  ['start', 'flex-start'],
  ['flex-start', 'flex-start'],
  ['center', 'center'],
  ['right', 'flex-end'],
  ['end', 'flex-end'],
  ['flex-end', 'flex-end'],
]);

/** A call to action: a button with the author's label and colour. */
export function CTARenderer({ tnode }: TagProps<'cta'>) {
  const { alignment = '', isfullwidth, label } = tnode.attributes;
  const url = readAttribute(tnode.attributes.url);
  const isFullWidth = isfullwidth === 'true';
  const { background, labels, invertedLabels } = useTheme();
  const fill = readAttribute(tnode.attributes.backgroundcolor);
  const labelColor = useColorScheme() === 'dark' ? labels.primary : invertedLabels.primary;
  const { openUrl } = useOpenUrl();
  return (
    <View
      style={{
        alignSelf: ALIGNMENTS.get(alignment) ?? 'auto',
        width: isFullWidth ? '100%' : undefined,
        maxWidth: '100%',
      }}
    >
      <RoundedButton
        title={readAttribute(label)}
        backgroundColor={fill}
        // Authors choose fills for one scheme only; on some the button knows a better colour.
        labelColor={
          isVisibleOn(labelColor, fill || background.button || background.brand)
            ? labelColor
            : undefined
        }
        isFullWidth={isFullWidth}
        onPress={() => {
          if (url) void openUrl(url);
        }}
      />
    </View>
  );
}
