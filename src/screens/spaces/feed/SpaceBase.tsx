/*
 * Picks one of four bodies from the flags in `feed`: the lock screen, the feed, a retry view or
 * the private-space notice. The checks run in that order and the first match wins. The feed draws
 * its own headers, while the other three stand under a plain one with the space's name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryView } from '@/components/containers/RetryView';
import { useTheme } from '@/components/theme/useTheme';

import { LockScreen } from '../lockScreen/LockScreen';
import { PrivateSpaceTemplate } from '../lockScreen/PrivateSpaceTemplate';
import { PlainHeader } from './PlainHeader';
import { SpaceFeed, type SpaceFeedProps } from './SpaceFeed';

/** The body of a space that is a feed: the feed, or what stands in its place for those outside. */
export function SpaceBase({ feed, ...list }: SpaceFeedProps) {
  const { space } = feed;
  if (feed.shouldShowLockScreen) {
    return (
      <WithPlainHeader title={space?.name}>
        <LockScreen
          blocks={space?.lock_screen_blocks ?? []}
          unlockSpaceContent={feed.unlockSpaceContent}
        />
      </WithPlainHeader>
    );
  }
  // Loading goes to the feed as well: until the record is there `canViewSpace` is false, and the
  // private notice would flash up for members.
  if (feed.isLoadingSpace || feed.canViewSpace) return <SpaceFeed feed={feed} {...list} />;
  return (
    <WithPlainHeader title={space?.name}>
      {feed.isSpaceUnreachable ? (
        <RetryView onRetry={() => void feed.reload()} />
      ) : (
        <PrivateSpaceTemplate />
      )}
    </WithPlainHeader>
  );
}

function WithPlainHeader({ title = '', children }: { title?: string; children: ReactNode }) {
  const { background } = useTheme();
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>
      <PlainHeader title={title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
