import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useOpenUrl } from '@/data/links/useOpenUrl';

import { readAttribute, type TagProps } from './tagProps';

/** A card that says what a linked page is about. */
export function OpenGraphRenderer({ tnode }: TagProps<'opengraph'>) {
  const url = readAttribute(tnode.attributes.url);
  const title = readAttribute(tnode.attributes.title);
  const description = readAttribute(tnode.attributes.description);
  const { border, labels } = useTheme();
  const { openUrl } = useOpenUrl();
  return (
    <Pressable
      accessibilityLabel={title || url}
      accessibilityRole="link"
      onPress={() => void openUrl(url)}
      style={[styles.card, { borderColor: border.primary }]}
    >
      {title ? (
        <Display type="callout" color={labels.primary} textAlign="left" numberOfLines={1}>
          {title}
        </Display>
      ) : null}
      {description ? (
        <Display type="subhead" textAlign="left" numberOfLines={3}>
          {description}
        </Display>
      ) : null}
      <Display type="tagline" color={labels.tertiary} textAlign="left" numberOfLines={1}>
        {url}
      </Display>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
});
