import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';

import type { ChatRoom } from '@/data/chat/records';

import { navigationRef } from './navigationRef';

/**
 * Leads to a room that has just been made, with the list of rooms behind it. Whatever covers the
 * tabs closes; the other tabs stay as they are.
 */
export function showNewChatRoom(chatRoom: ChatRoom) {
  const root = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Root');
  const tabs = root?.state?.routes ?? [{ name: 'MessagesTab' }];

  const withRoom = (tab: (typeof tabs)[number]) => {
    const list = tab.state?.routes[0] ?? { name: 'ChatRoomListScreen' };
    const routes = [list, { name: 'ChatRoomScreen', params: { chatRoom } }];
    return { ...tab, params: undefined, state: { index: 1, routes } };
  };
  const index = tabs.findIndex(({ name }) => name === 'MessagesTab');
  const routes = tabs.map((tab, position) => (position === index ? withRoom(tab) : tab));
  const newRoot = { ...root, name: 'Root', state: { ...root?.state, index, routes } };
  const state = { routes: [newRoot] } as PartialState<NavigationState>;
  navigationRef.dispatch(CommonActions.reset(state));
}
