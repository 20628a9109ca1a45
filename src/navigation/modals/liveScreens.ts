import { withCloseButton, withoutBack } from '@/navigation/headerEnds';
import type { CreateContentRoutes } from '@/routes/routes';
import { lazyPart } from '@/utils/lazyPart';

import type { ScreenTable } from '../groups/registerScreens';

/** The way into a live of one's own, step by step. */
export const liveScreens: ScreenTable<CreateContentRoutes> = {
  SelectLiveTypeScreen: {
    screen: lazyPart(() => import('@/screens/live/SelectLiveTypeScreen'), 'SelectLiveTypeScreen'),
    options: withCloseButton,
  },
  CreateLiveRoomScreen: {
    screen: lazyPart(() => import('@/screens/live/CreateLiveRoomScreen'), 'CreateLiveRoomScreen'),
  },
  ManageAccess: {
    screen: lazyPart(() => import('@/screens/live/ManageAccess'), 'ManageAccess'),
    title: 'createLive.manageAccess',
  },
  AddMembers: {
    screen: lazyPart(() => import('@/screens/live/AddMembersScreen'), 'AddMembersScreen'),
    title: 'screenTitles.addMembers',
    options: { ...withoutBack, presentation: 'modal', headerTitleAlign: 'left' },
  },
  LiveStreamWebViewScreen: {
    screen: lazyPart(
      () => import('@/screens/webPages/LiveStreamWebViewScreen'),
      'LiveStreamWebViewScreen',
    ),
    options: { presentation: 'card', headerShown: false },
  },
};
