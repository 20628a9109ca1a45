import { NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react-native';

import { renderWithTheme } from '@/components/theme/renderWithTheme';
import { navigationRef } from '@/routes/navigationRef';
import type { AppNavigation } from '@/routes/routes';
import { InApp } from '@/testing/platform';

import { createAppStack } from './createAppStack';

const Stack = createAppStack();

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test.each<[string, (link: AppNavigation) => void, string[]]>([
  ['goes back', (link) => link.goBack(), ['Root', 'ContactScreen']],
  ['closes', (link) => link.pop(), ['Root', 'ContactScreen']],
  [
    'gives way to another one',
    (link) => link.replace('BookmarksScreen'),
    ['Root', 'BookmarksScreen', 'ContactScreen'],
  ],
])('a covered screen that %s leaves the one in front alone', (_what, leave, left) => {
  let link: AppNavigation | undefined;
  renderWithTheme(
    <InApp>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Root">{() => null}</Stack.Screen>
          <Stack.Screen name="InvitationLinking">
            {({ navigation }) => {
              link = navigation as AppNavigation;
              return null;
            }}
          </Stack.Screen>
          <Stack.Screen name="ContactScreen">{() => null}</Stack.Screen>
          <Stack.Screen name="BookmarksScreen">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </InApp>,
  );
  act(() => navigationRef.navigate('InvitationLinking', {}));
  act(() => navigationRef.navigate('ContactScreen'));
  act(() => leave(link!));
  expect(openRoutes()).toEqual(left);
});
