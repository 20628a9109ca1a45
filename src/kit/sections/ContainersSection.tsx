import { useState } from 'react';
import { View } from 'react-native';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { Container } from '@/components/containers/Container';
import { SwipeableRow } from '@/components/containers/SwipeableRow';
import { Input } from '@/components/inputs/Input';
import { ListItem } from '@/components/lists/ListItem';
import { Display } from '@/components/typography/Display';

import { Sample } from '../Sample';

export function Section() {
  const [archived, setArchived] = useState(0);
  return (
    <>
      <Sample name="Container with a back arrow">
        <View style={{ height: 200 }}>
          <Container onPressBack={() => {}}>
            <Display>A simple screen</Display>
          </Container>
        </View>
      </Sample>
      <Sample name="AnimatedKeyboardAwareView: rises above the keyboard">
        <AnimatedKeyboardAwareView paddingBottom={0}>
          <Input placeholder="Write a comment" />
        </AnimatedKeyboardAwareView>
      </Sample>
      <Sample name="SwipeableRow: swipe to the left">
        <SwipeableRow
          itemId="sample"
          rightActionTitle="Archive"
          onRightActionPress={() => setArchived(archived + 1)}
        >
          <ListItem text={`Archived ${archived} times`} />
        </SwipeableRow>
      </Sample>
    </>
  );
}
