import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { FolderIcon } from '@/components/icons/FolderIcon';
import { LinkIcon } from '@/components/icons/LinkIcon';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { SpaceLinkData } from '@/data/spaces/records';

type SpaceLinkProps = {
  spaceLink: SpaceLinkData;
  /** Without it folders stay closed. */
  openSpaceLinkFolder?: (links: SpaceLinkData[], title: string) => void;
};

export function SpaceLink({ spaceLink, openSpaceLinkFolder }: SpaceLinkProps) {
  const { labels } = useTheme();
  const { openUrl } = useOpenUrl();
  const { name, display_type, url, links } = spaceLink;
  const isFolder = display_type === 'folder';

  const press = () => {
    if (isFolder) openSpaceLinkFolder?.(links ?? [], name);
    else void openUrl(url ?? '');
  };

  return (
    <Pressable
      testID={`space-link-${name}`}
      accessibilityLabel={name}
      accessibilityRole={isFolder ? 'button' : 'link'}
      onPress={press}
      style={styles.row}
    >
      <View style={styles.sign}>
        <LinkSign spaceLink={spaceLink} isFolder={isFolder} />
      </View>
      <View style={styles.name}>
        <Display color={labels.primary} textAlign="left">
          {name}
        </Display>
      </View>
    </Pressable>
  );
}

function LinkSign({ spaceLink, isFolder }: { spaceLink: SpaceLinkData; isFolder: boolean }) {
  const { emoji, custom_emoji_url, custom_emoji_dark_url } = spaceLink;
  if (isFolder) return <FolderIcon />;
  if (!emoji) return <LinkIcon />;
  return <SpaceEmoji source={{ emoji, custom_emoji_url, custom_emoji_dark_url }} />;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  // Emojis are wider than icons.
  sign: { minWidth: scale(22), alignItems: 'center' },
  name: { flex: 1 },
});
