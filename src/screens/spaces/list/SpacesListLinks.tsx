/*
 * Shows the community's links under a heading, as the footer of `SpacesList`. A press passes the
 * link's `url` to `openUrl`, and a link without a name is announced by its id.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Rows } from '@/components/lists/Rows';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { CommunityLink } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { SpaceCollectionName } from './SpaceCollectionName';

/** The links of the community, below its spaces. */
export function SpacesListLinks({ links }: { links: CommunityLink[] }) {
  const { labels } = useTheme();
  const { openUrl } = useOpenUrl();
  // Leaves out the heading too, so that it never stands over nothing. The hooks have to stay above
  // this return, as React needs the same hook calls on each render.
  if (links.length === 0) return null;
  return (
    <View style={styles.links}>
      <SpaceCollectionName>
        <Headline type="semibold" color={labels.secondary} selectable={false}>
          {t('home.links')}
        </Headline>
      </SpaceCollectionName>
      <Rows
        data={links}
        renderItem={({ id, name, url }) => (
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={name || String(id)}
            onPress={() => void openUrl(url)}
            style={styles.row}
          >
            <View style={styles.name}>
              <Display color={labels.tertiary} textAlign="left">
                {name}
              </Display>
            </View>
          </Pressable>
        )}
      />
    </View>
  );
}

/**
 * The rows have the same height and padding as those in `SpacesListRow`, which keeps links and
 * spaces in line; change both together.
 */
const styles = StyleSheet.create({
  links: { paddingTop: 16 },
  row: { minHeight: 44, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 20 },
  name: { maxWidth: '85%' },
});
