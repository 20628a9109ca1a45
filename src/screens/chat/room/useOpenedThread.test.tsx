import {
  createNavigationContainerRef,
  type ParamListBase,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import type { ChatRoomMessage } from '@/data/chat/records';

import { useOpenedThread } from './useOpenedThread';

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const message = { id: 7 } as ChatRoomMessage;

function Room() {
  const [held, setHeld] = useState<ChatRoomMessage>();
  const thread = { roomName: '', isMember: true, shouldShowMessagingDisabledMessage: false };
  const write = useOpenedThread(held, thread);
  return (
    <>
      <Text onPress={() => setHeld({ ...message })}>Load</Text>
      <Text onPress={() => setHeld(undefined)}>Drop</Text>
      <Text onPress={write}>Write</Text>
    </>
  );
}

const press = (name: string) =>
  fireEvent.press(screen.getByText(name, { includeHiddenElements: true }));

/** Opens a room that doesn't hold the thread's first message yet. */
function openRoom() {
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Room" component={Room} initialParams={{}} />
        <Stack.Screen name="ChatThreadScreen" component={Nothing} />
        <Stack.Screen name="Elsewhere" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return {
    open: (name: string) => act(() => navigation.dispatch(StackActions.push(name))),
    back: () => act(() => navigation.goBack()),
    comeAgain: () => act(() => navigation.navigate('Room', { parentMessageId: 7 })),
    place: () => navigation.getCurrentRoute()?.name,
  };
}

test('the thread opens once for each way to it', () => {
  const { back, comeAgain, place } = openRoom();
  press('Load');
  expect(place()).toBe('ChatThreadScreen');
  back();
  // The member goes on to newer messages and reads back.
  press('Drop');
  press('Load');
  expect(place()).toBe('Room');
  comeAgain();
  expect(place()).toBe('ChatThreadScreen');
});

test('it opens neither over a message that is being written, nor over another screen', () => {
  const room = openRoom();
  press('Write');
  press('Load');
  expect(room.place()).toBe('Room');

  press('Drop');
  room.comeAgain();
  room.open('Elsewhere');
  press('Load');
  expect(room.place()).toBe('Elsewhere');
  // Whoever comes back still means the thread.
  room.back();
  expect(room.place()).toBe('ChatThreadScreen');
});
