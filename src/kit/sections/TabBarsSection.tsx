/*
 * Shows the two tab bars, one driven by local state and one by a real navigator. The second lives
 * in a navigation tree of its own, so that switching its tabs leaves the navigation of the app
 * alone.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { AgentIcon } from '@/components/icons/AgentIcon';
import { TabBar } from '@/components/tabBars/TabBar';
import { TopTabBar } from '@/components/tabBars/TopTabBar';
import { useTheme } from '@/components/theme/useTheme';

import { Sample } from '../Sample';

const tabs = [
  { key: 'inbox', name: 'Inbox' },
  { key: 'agents', name: 'Agents', icon: <AgentIcon size={14} /> },
  { key: 'archived', name: 'Archived' },
];

/**
 * Created once, outside the component: a navigator made during rendering would be a new component
 * type each time, and React would mount it afresh and lose the selected tab.
 */
const TopTabs = createMaterialTopTabNavigator();
/**
 * The keys become the route names of the screens, the values are the texts for them. Posts has a
 * differing value, which makes the mapping visible.
 */
const tabNamesMap = {
  Posts: 'POSTS',
  Comments: 'Comments',
  Events: 'Events',
  Courses: 'Courses',
  Messages: 'Messages',
};

export function Section() {
  const { background } = useTheme();
  // Holds the whole tab object, not its key. The list is fixed and not empty, so the first entry
  // exists.
  const [activeTab, setActiveTab] = useState(tabs[0]!);
  // The counts of the first bar are keyed by the name, Inbox, and not by the key, inbox. The
  // screens are bare views, since the bar is what matters, and the fixed height gives the
  // navigator room.
  return (
    <>
      <Sample name="TabBar">
        <TabBar
          tabs={tabs}
          activeTab={activeTab}
          onTabPress={setActiveTab}
          tabCountMap={{ Inbox: 3, Archived: 12 }}
        />
      </Sample>
      <Sample name="TopTabBar">
        <View style={{ height: 120 }}>
          <NavigationIndependentTree>
            <NavigationContainer>
              <TopTabs.Navigator
                screenOptions={{ sceneStyle: { backgroundColor: background.secondary } }}
                tabBar={(props) => (
                  <TopTabBar
                    {...props}
                    tabNamesMap={tabNamesMap}
                    tabCountMap={{ Comments: 4 }}
                    badgeStyle="brand"
                  />
                )}
              >
                {Object.keys(tabNamesMap).map((name) => (
                  <TopTabs.Screen key={name} name={name} component={View} />
                ))}
              </TopTabs.Navigator>
            </NavigationContainer>
          </NavigationIndependentTree>
        </View>
      </Sample>
    </>
  );
}
