/*
 * Shows a topic as a pill with a shortened name and hands the whole topic back when pressed.
 */
import type { ViewProps } from 'react-native';

import { Pill } from '@/components/inputs/Pill';
import type { TopicData } from '@/data/spaces/lockScreenRecords';

type TopicProps = {
  topic: TopicData;
  isActive: boolean;
  onPress: (topic: TopicData) => void;
  onLayout?: ViewProps['onLayout'];
};

/**
 * Counts UTF-16 units, of which many emojis take two. A name of 20 stays whole; one of 25 letters
 * becomes its first 20 and three dots.
 */
const LONGEST_NAME = 20;

/** An emoji that the cut goes through is left out. */
const shorten = (name: string) =>
  name.length > LONGEST_NAME
    ? `${name.slice(0, LONGEST_NAME).replace(/[\uD800-\uDBFF]$/, '')}...`
    : name;

export function Topic({ topic, isActive, onPress, onLayout }: TopicProps) {
  const text = shorten(topic.name ?? '');
  return (
    <Pill
      text={text}
      accessibilityLabel={text}
      testID={`topic-${topic.id ?? 0}`}
      marginRight={8}
      isActive={isActive}
      onPress={() => onPress(topic)}
      onLayout={onLayout}
    />
  );
}
