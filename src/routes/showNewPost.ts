import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { navigationRef } from './navigationRef';
import type { Target } from './routes';

type NewPost = {
  postId: number;
  spaceId: number;
  communityId: number;
  /** Where the post's space opens. Left out, the home screen follows behind the post. */
  spaceScreen?: Target;
};

/**
 * Leads to a post that has just been made, with its space and the home screen behind it. All else
 * closes, also the form that the post was written in, whatever tab that stood in.
 */
export function showNewPost({ postId, spaceId, communityId, spaceScreen }: NewPost) {
  const root = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Root');
  const tab = root?.state?.routes.find(({ name }) => name === 'HomeTab');
  const home = tab?.state?.routes.find(({ name }) => name === 'Home');

  const routes = [
    // With their keys the screens that stay are not built anew.
    { key: home?.key, name: 'Home', params: {} },
    ...(spaceScreen ? [{ name: spaceScreen.screen, params: spaceScreen.params }] : []),
    { name: 'PostDetailsScreen', params: { postId, spaceId, communityId: String(communityId) } },
  ];
  const homeTab = { key: tab?.key, name: 'HomeTab', state: { index: routes.length - 1, routes } };
  const newRoot = { key: root?.key, name: 'Root', state: { index: 0, routes: [homeTab] } };
  const state = { routes: [newRoot] } as PartialState<NavigationState>;
  navigationRef.dispatch(CommonActions.reset(state));
}
