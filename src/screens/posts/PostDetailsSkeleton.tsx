/*
 * Draws grey shapes in the layout of a post while it loads: space name, title, author, text and
 * buttons, then the separator and the comment count. PostDetailsScreen uses it as the list's
 * header until the post has an id.
 */
import { StyleSheet, View } from 'react-native';

import { column } from '@/components/containers/column';
import { Skeleton } from '@/components/skeleton/Skeleton';
import { HStack } from '@/components/stacks/HStack';
import { ItemSeparatorComponent } from '@/components/stacks/ItemSeparatorComponent';
import { Spacer } from '@/components/stacks/Spacer';

/**
 * The widths also serve as React keys, so no two may be equal.
 */
const BODY_WIDTHS = [200, 180, 160, 210];

/** Holds the place of a post, and of the line above its comments. */
export function PostDetailsSkeleton() {
  return (
    <View testID="post-details-skeleton" style={column}>
      <View style={styles.post}>
        <Skeleton.Row height={12} width={100} />
        <Spacer height={3} />
        <Skeleton.Row height={28} width={150} />
        <Spacer height={8} />
        <View style={styles.author}>
          <Skeleton.Shape size={40} borderRadius={99} />
          <View>
            <Skeleton.Row height={12} width={100} />
            <Skeleton.Row height={8} width={80} />
          </View>
        </View>
        <Spacer height={16} />
        <View style={styles.body}>
          <Skeleton.Row height={12} width={180} />
          {BODY_WIDTHS.map((width) => (
            <Skeleton.Row key={width} height={10} width={width} />
          ))}
        </View>
        <Spacer height={16} />
        <HStack spacing={10}>
          {['like', 'comment', 'follow'].map((button) => (
            <Skeleton.Shape key={button} size={30} borderRadius={8} shouldAddMargin={false} />
          ))}
        </HStack>
      </View>
      <ItemSeparatorComponent />
      <Spacer />
      <View style={styles.count}>
        <Skeleton.Row height={10} width={120} />
      </View>
    </View>
  );
}

/**
 * The top padding of 6 and the side padding of 20 match PostDetailsContent, and the count's margin
 * matches PostHead, so the content doesn't jump sideways when it replaces the shapes.
 */
const styles = StyleSheet.create({
  post: { paddingTop: 6, paddingHorizontal: 20, paddingBottom: 16 },
  author: { flexDirection: 'row' },
  body: { justifyContent: 'space-evenly' },
  count: { marginLeft: 20 },
});
