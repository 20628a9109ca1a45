import { type NavigationAction, useNavigation } from '@react-navigation/native';

import type { Community } from '@/data/session/records';
import { useUserSession } from '@/data/session/UserSessionContext';
import type { AppNavigation, Target } from '@/routes/routes';

import { type PendingTarget, useOpenTarget } from '../pendingTarget';
import { sharedScreens } from './sharedScreens';

/** Screens that take the id of their community as a param, or need none. */
const OPEN_FROM_OUTSIDE = [
  'PostDetailsScreen',
  'SingleCommentScreen',
  'ChatRoomScreen',
  'ChatThreadScreen',
  'ChatMessageReactionsScreen',
  'LikedByScreen',
  'VotedByScreen',
  'VideoWebViewScreen',
];

const needsCommunity = (name: unknown): name is string =>
  typeof name === 'string' &&
  (Object.hasOwn(sharedScreens, name) || name === 'CreatePostScreen') &&
  !OPEN_FROM_OUTSIDE.includes(name);

/** What stands open of the community; links name it by its slug. */
const getScreensOf = ({ id, slug }: Community, navigation: AppNavigation) =>
  navigation.getState().routes.flatMap(({ name: screen, params }) => {
    const { communityId, communitySlug } = { ...params } as Record<string, unknown>;
    const isOpenThere = Number(communityId) === id || communitySlug === slug;
    return isOpenThere ? ({ screen, params } as Target) : [];
  });

/**
 * The navigation of a screen that shows something of another community than the chosen one. What
 * opens from there belongs to that community too, so it becomes the chosen one first.
 */
export function useWayIntoCommunity(communityId: number | string | undefined): AppNavigation {
  const navigation = useNavigation<AppNavigation>();
  const openTarget = useOpenTarget();
  const { communities, chosenCommunityId } = useUserSession();
  const community = communities.find(({ id }) => id === Number(communityId));
  if (!community || community.id === chosenCommunityId) return navigation;

  /** Changes the community first when the screen needs it. */
  const entering =
    <Args extends unknown[]>(open: (...args: Args) => void) =>
    (...args: Args) => {
      const [screen, params] = args;
      if (needsCommunity(screen)) {
        const below = getScreensOf(community, navigation);
        openTarget({ screen, params, below } as PendingTarget, community);
      } else if (OPEN_FROM_OUTSIDE.includes(screen as string)) {
        open(...([screen, { communityId: community.id, ...(params as object) }] as Args));
      } else open(...args);
    };
  const push = entering(navigation.push as (screen: string, params?: object) => void);
  return {
    ...navigation,
    navigate: entering(navigation.navigate as () => void) as AppNavigation['navigate'],
    push: push as AppNavigation['push'],
    dispatch(action) {
      const { type, payload } = action as NavigationAction;
      const { name, params } = { ...payload } as { name: string; params?: object };
      // Components that know no routes push screens with an action.
      if (type === 'PUSH') push(name, params);
      else navigation.dispatch(action);
    },
  };
}
