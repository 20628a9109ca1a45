import {
  createNavigationContainerRef,
  type ParamListBase,
  NavigationContainer,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useOpenedMessage } from './useOpenedMessage';

const Stack = createNativeStackNavigator();

function Room() {
  const { scrollToMessageId, openingKey, onLeaveMessage } = useOpenedMessage(7);
  return <Text onPress={onLeaveMessage}>{`${scrollToMessageId} ${openingKey}`}</Text>;
}

test('a second notification about a message leads back to it', () => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Room" component={Room} initialParams={{}} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('7 0'));
  expect(screen.getByText('undefined 0')).toBeOnTheScreen();
  act(() => navigation.navigate('Room', {}));
  expect(screen.getByText('7 1')).toBeOnTheScreen();
});
