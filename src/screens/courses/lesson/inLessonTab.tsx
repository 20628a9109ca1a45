import { useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { Layer } from '@/device/layer/Layer';
import { inBoundary, type ScreenLayoutProps } from '@/screens/shared/inBoundary';

/** The `screenLayout` of a lesson's tabs: a browser's Tab key passes over those out of sight. */
export const inLessonTab = (props: ScreenLayoutProps) => <Tab>{inBoundary(props)}</Tab>;

function Tab({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return <Layer isShown={isChosen}>{children}</Layer>;
}
