import { RefreshControl } from 'react-native';

import type { PullToRefreshProps } from './types';

/** Refreshes a list that is pulled down at its top. */
export function PullToRefresh({ tintColor, ...props }: PullToRefreshProps) {
  return (
    <RefreshControl {...props} tintColor={tintColor} colors={tintColor ? [tintColor] : undefined} />
  );
}
