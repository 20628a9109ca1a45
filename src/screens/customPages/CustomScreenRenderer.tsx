/*
 * Draws a custom page as a list of blocks. The page goes through render, which gives the list, and
 * Rows hands each entry to ComponentFactory along with the container's height, which is read once
 * here for all of them. The same blocks then stand either in a scroll view of their own or in a
 * plain view.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { column } from '@/components/containers/column';
import { Rows } from '@/components/lists/Rows';
import type { CustomPage } from '@/data/customPages/records';
import { render } from '@/data/customPages/render';

import { ComponentFactory } from './ComponentFactory';
import { useContainerHeight } from './useContainerHeight';

type CustomScreenRendererProps = {
  screenData?: CustomPage | null;
  /** Scrolls by itself; in a home tab the home screen's list does. */
  isOrphanPage?: boolean;
};

/** The blocks of a custom page. */
export function CustomScreenRenderer({
  screenData,
  isOrphanPage = false,
}: CustomScreenRendererProps) {
  // Hooks must run in the same order on each render, so the height is read before the early return
  // below.
  const containerHeight = useContainerHeight();
  const components = render(screenData);
  // A missing page or an empty list still fills its place, with an empty view.
  if (!components?.length) return <View style={styles.page} />;
  const blocks = (
    <Rows
      data={components}
      renderItem={(component) => (
        <ComponentFactory component={component} containerHeight={containerHeight} />
      )}
    />
  );
  return (
    <View style={styles.page}>
      <AnimatedKeyboardAwareView>
        {isOrphanPage ? (
          <ScrollView style={styles.content} contentContainerStyle={column}>
            {blocks}
          </ScrollView>
        ) : (
          <View style={styles.content}>{blocks}</View>
        )}
      </AnimatedKeyboardAwareView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, width: '100%' },
});
