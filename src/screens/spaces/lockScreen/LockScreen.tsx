import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { column } from '@/components/containers/column';
import { Rows } from '@/components/lists/Rows';
import { useTheme } from '@/components/theme/useTheme';
import type { LockScreenBlock } from '@/data/spaces/lockScreenRecords';
import type { Space } from '@/data/spaces/records';
import { PaywallsList } from '@/screens/paywalls/PaywallsList';
import { Course } from '@/screens/shared/courseOutline/Course';

import { Banner } from './Banner';
import { Description } from './Description';

type LockScreenProps = {
  blocks?: LockScreenBlock[];
  /** A course names its lessons and sections in its own words. */
  space?: Space;
  /** Takes the transaction of a purchase in the app store. */
  unlockSpaceContent?: (transactionId: string) => void;
};

/** What a space shows to those who may not enter it: what it is, and how to get in. */
export function LockScreen({ blocks = [], ...context }: LockScreenProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  if (blocks.length === 0) return null;
  return (
    <ScrollView
      testID="lock-screen"
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={[column, styles.column, { paddingBottom: bottom + 24 }]}
    >
      <Rows
        data={blocks}
        // Blocks of different types may have the same id.
        keyExtractor={({ record_id, type }) => `${record_id}-${type}`}
        renderItem={(block) => <Block block={block} {...context} />}
      />
    </ScrollView>
  );
}

type BlockProps = Omit<LockScreenProps, 'blocks'> & { block: LockScreenBlock };

function Block({ block, space, unlockSpaceContent }: BlockProps) {
  if (block.type === 'lessons') {
    return (
      <Course
        lessonLockScreenBlock={block}
        lessonLabel={space?.lesson_label}
        sectionLabel={space?.section_label}
      />
    );
  }
  if (!block.data) return null;
  switch (block.type) {
    case 'call_to_action':
    case 'banner':
      return <Banner block={block.data} />;
    case 'description':
      return <Description block={block.data} />;
    case 'paywalls':
      return (
        <PaywallsList
          paywallsData={block.data}
          unlockSpaceContent={(transactionId) => unlockSpaceContent?.(transactionId)}
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({ column: { gap: 24 } });
