import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';

import { inBoundary } from './inBoundary';

const Stack = createNativeStackNavigator<{ Home: undefined; Post: undefined }>();

function Home() {
  const navigation = useNavigation();
  return <Text onPress={() => navigation.navigate('Post' as never)}>Open</Text>;
}

function Post(): never {
  throw new Error('odd record');
}

test('a screen that fails without a header leads back', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  renderWithTheme(
    <NavigationContainer>
      <Stack.Navigator screenLayout={inBoundary} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Post" component={Post} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('Open'));
  screen.getByText(/Something went wrong/);
  fireEvent.press(screen.getByLabelText('Go back'));
  await waitForElementToBeRemoved(() => screen.queryByText(/Something went wrong/));
  screen.getByText('Open');
});
