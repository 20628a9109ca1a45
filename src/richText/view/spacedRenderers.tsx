/*
 * Copies a renderer table with its media renderers wrapped in a View that has a vertical margin,
 * leaving the given table unchanged.
 */
import type { CustomTagRendererRecord } from '@native-html/render';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TagName } from '@/richText/tags';

import type { TagProps } from './tagProps';

/**
 * Tags that the table lacks are filtered out below. The message table has no iframe, for instance,
 * and wrapping it would give a component around undefined.
 */
const MEDIA_TAGS = [
  'audio',
  'embed',
  'file-block',
  'iframe',
  'img',
  'opengraph',
  'poll',
  'video',
  'video-preview',
];

/** Legacy markup puts nothing between texts and media, which would touch each other. */
export const spaceMedia = (table: CustomTagRendererRecord): CustomTagRendererRecord => ({
  ...table,
  ...Object.fromEntries(
    MEDIA_TAGS.filter((tag) => tag in table).map((tag) => {
      const Renderer = table[tag] as ComponentType<TagProps<TagName>>;
      const SpacedRenderer = (props: TagProps<TagName>) => (
        <View style={styles.space}>
          <Renderer {...props} />
        </View>
      );
      return [tag, SpacedRenderer];
    }),
  ),
});

const styles = StyleSheet.create({ space: { marginVertical: 6 } });
