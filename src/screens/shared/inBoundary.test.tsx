import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '@/api/query/queryClient';
import { QueryClientProviderWrapper } from '@/api/query/QueryClientProviderWrapper';
import { useQuery } from '@/api/query/useQuery';
import { renderWithTheme } from '@/components/theme/renderWithTheme';

import { inBoundary } from './inBoundary';

const Stack = createNativeStackNavigator<{ Home: undefined; Post: undefined }>();

const fetchPost = jest.fn(async (): Promise<{ title: string } | null> => null);

function Home() {
  const navigation = useNavigation();
  return <Text onPress={() => navigation.navigate('Post' as never)}>Open</Text>;
}

function Post() {
  const { data, isLoading } = useQuery(['get-post'], fetchPost);
  return isLoading ? null : <Text>{data!.title}</Text>;
}

/** On a screen that hides the navigator's header. */
async function openOddPost() {
  jest.spyOn(console, 'error').mockImplementation();
  renderWithTheme(
    <QueryClientProviderWrapper client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator screenLayout={inBoundary} screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Post" component={Post} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProviderWrapper>,
  );
  fireEvent.press(screen.getByText('Open'));
  await screen.findByText(/Something went wrong/);
}

afterEach(() => queryClient.clear());

test('another try asks for another answer', async () => {
  await openOddPost();
  fetchPost.mockResolvedValueOnce({ title: 'Steam box' });
  fireEvent.press(screen.getByLabelText('Try again'));
  await screen.findByText('Steam box');
});

test('there is a way back', async () => {
  await openOddPost();
  fireEvent.press(screen.getByLabelText('Go back'));
  await waitForElementToBeRemoved(() => screen.queryByText(/Something went wrong/));
  screen.getByText('Open');
});
