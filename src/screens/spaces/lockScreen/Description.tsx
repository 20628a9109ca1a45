import { View } from 'react-native';

import type { RichTextBody } from '@/data/richText/records';
import { TipTapBody } from '@/richText/view/TipTapBody';

export function Description({ block }: { block: RichTextBody }) {
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <TipTapBody body={block} />
    </View>
  );
}
