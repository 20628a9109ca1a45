import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Skeleton } from '@/components/skeleton/Skeleton';
import { useTheme } from '@/components/theme/useTheme';
import { Title } from '@/components/typography/Title';

import { SpaceCoverImage } from './SpaceCoverImage';

type LargeHeaderProps = {
  /** Without one a placeholder stands in its place. */
  title?: ReactNode;
  thumbnailImageUrl?: string | null;
  extraHeaderContent?: ReactNode;
  /** Keeps only a little room above the list. */
  shouldRenderEmptyComponent?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function LargeHeader({
  title,
  thumbnailImageUrl,
  extraHeaderContent,
  shouldRenderEmptyComponent = false,
  style,
}: LargeHeaderProps) {
  if (shouldRenderEmptyComponent) return <View style={[styles.empty, style]} />;
  return (
    <View style={[styles.column, style]}>
      {thumbnailImageUrl ? <SpaceCoverImage source={{ uri: thumbnailImageUrl }} /> : null}
      <LargeTitle title={title} />
      {extraHeaderContent}
    </View>
  );
}

function LargeTitle({ title }: Pick<LargeHeaderProps, 'title'>) {
  const { labels } = useTheme();
  if (!title) {
    return (
      <View style={styles.title}>
        <Skeleton.Row width={200} height={44} borderRadius={8} shouldAddMargin={false} />
      </View>
    );
  }
  if (typeof title !== 'string') return <View style={styles.wide}>{title}</View>;
  return (
    <View style={styles.title}>
      <Title type="large" color={labels.primary} textAlign="left" accessibilityLabel="space-name">
        {title}
      </Title>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { height: 8 },
  column: { gap: 12, paddingBottom: 8 },
  title: { marginHorizontal: 20 },
  wide: { width: '100%' },
});
