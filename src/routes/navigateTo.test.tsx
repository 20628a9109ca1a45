import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { navigateTo, toHome } from './navigateTo';
import { navigationRef } from './navigationRef';

const RootStack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const HomeStack = createNativeStackNavigator();
const Nothing = () => null;

const HomeTab = () => (
  <HomeStack.Navigator>
    <HomeStack.Screen name="Home" component={Nothing} />
    <HomeStack.Screen name="MemberScreen" component={Nothing} />
  </HomeStack.Navigator>
);
const Root = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="HomeTab" component={HomeTab} />
    <Tabs.Screen name="SearchTab" component={Nothing} />
  </Tabs.Navigator>
);

test('the way home leads there from everywhere, each time', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <RootStack.Navigator>
        <RootStack.Screen name="Root" component={Root} />
        <RootStack.Screen name="NotFound" component={Nothing} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  for (const away of ['MemberScreen', 'MemberScreen', 'SearchTab', 'NotFound']) {
    act(() => (navigationRef.navigate as (screen: string) => void)(away));
    expect(navigationRef.getCurrentRoute()?.name).toBe(away);
    act(() => navigateTo(navigationRef, toHome()));
    expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  }
});
