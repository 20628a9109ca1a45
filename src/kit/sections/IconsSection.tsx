/*
 * Draws the icons of a folder with their names, without a list to maintain. The folder is read
 * once when the module loads, and rendering walks over the result.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import type { IconProps } from '@/components/icons/createIcon';
import { Display } from '@/components/typography/Display';

import { Sample } from '../Sample';

type IconModule = Record<string, ComponentType<IconProps>>;
type IconFolder = { (path: string): IconModule; keys: () => string[] };

// Metro's own way to load a folder: an icon shows here as soon as its file is there.
const folder = (
  require as unknown as {
    context: (path: string, isDeep: boolean, pattern: RegExp) => IconFolder;
  }
).context('../../components/icons', false, /\/[A-Z]\w+\.tsx$/);

/**
 * The pattern wants a capital first letter, so AgentIcon.tsx matches and createIcon.tsx does not.
 * Whatever a matching file exports is rendered, so it must be a component.
 */
const icons = folder.keys().flatMap((path) => Object.entries(folder(path)));

export function Section() {
  return (
    <Sample name="Icons" isRow>
      {icons.map(([name, Icon]) => (
        <View key={name} style={{ width: 104, alignItems: 'center', gap: 6 }}>
          <Icon />
          <Display type="caption-secondary">{name.replace('Icon', '')}</Display>
        </View>
      ))}
    </Sample>
  );
}
