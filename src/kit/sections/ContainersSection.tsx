import { useState } from 'react';
import { View } from 'react-native';

import { Container } from '@/components/containers/Container';
import { SwipeableRow } from '@/components/containers/SwipeableRow';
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
      <Sample name="SwipeableRow: swipe to the left">
        <SwipeableRow
          rightActionTitle="Archive"
          onRightActionPress={() => setArchived(archived + 1)}
        >
          <ListItem text={`Archived ${archived} times`} />
        </SwipeableRow>
      </Sample>
    </>
  );
}
