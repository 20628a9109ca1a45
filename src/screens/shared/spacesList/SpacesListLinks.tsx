import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { CommunityLink } from '@/data/spaces/records';

type SpacesListLinksProps = { links: CommunityLink[]; onPress: (link: CommunityLink) => void };

export function SpacesListLinks({ links, onPress }: SpacesListLinksProps) {
  const { labels } = useTheme();
  return links.map((link) => (
    <Pressable
      key={link.id}
      accessibilityRole="link"
      accessibilityLabel={link.name || String(link.id)}
      onPress={() => onPress(link)}
      style={styles.row}
    >
      <View style={styles.name}>
        <Display color={labels.tertiary} textAlign="left">
          {link.name}
        </Display>
      </View>
    </Pressable>
  ));
}

const styles = StyleSheet.create({
  row: { minHeight: 44, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 20 },
  name: { maxWidth: '85%' },
});
