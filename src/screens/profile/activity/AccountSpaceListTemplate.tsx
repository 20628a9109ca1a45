import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { List } from '@/components/lists/List';
import type { ListQuery } from '@/components/lists/ListEnd';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { getSpaceScreenBySpace } from '@/data/spaces/getSpaceScreen';
import type { Space } from '@/data/spaces/records';
import type { AppNavigation } from '@/routes/routes';

type AccountSpaceListTemplateProps = {
  spaces: Space[];
  query: ListQuery;
};

export function AccountSpaceListTemplate({ spaces, query }: AccountSpaceListTemplateProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { borderTopColor: background.tertiary }]}>
      <List
        data={spaces}
        renderItem={({ item }) => <SpaceRow space={item} />}
        contentContainerStyle={{ paddingTop: 8, paddingBottom: bottom }}
        query={query}
      />
    </View>
  );
}

function SpaceRow({ space }: { space: Space }) {
  const { border, labels } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const open = () => {
    const { screen, params } = getSpaceScreenBySpace(space);
    navigation.dispatch(StackActions.push(screen, params));
  };
  return (
    <Pressable onPress={open} style={styles.row}>
      <SpaceEmoji source={space} size={18} />
      <View style={[styles.name, { borderBottomColor: border.primary }]}>
        <Display color={labels.primary} textAlign="left">
          {space.name}
        </Display>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, borderTopWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 20 },
  name: {
    flex: 1,
    paddingVertical: 14,
    paddingRight: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
