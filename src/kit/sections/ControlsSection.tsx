import { useState } from 'react';
import { View } from 'react-native';
import { useTheme } from 'styled-components/native';

import { ChevronRight } from '@/components/icons/ChevronRight';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Checkbox } from '@/components/inputs/Checkbox';
import { Pill } from '@/components/inputs/Pill';
import { SearchInput } from '@/components/inputs/SearchInput';
import { Switch } from '@/components/inputs/Switch';
import { ListItem } from '@/components/lists/ListItem';

import { Sample } from '../Sample';

const topics = ['Everything', 'Design', 'Engineering', 'Upcoming'];

export function Section() {
  const { background, grays } = useTheme();
  const [text, setText] = useState('');
  const [isOn, setIsOn] = useState(true);
  const [topic, setTopic] = useState(topics[0]);
  return (
    <>
      <Sample name="Pill: borders, fills" isRow>
        {topics.map((name) => (
          <Pill
            key={name}
            text={name}
            isActive={name === topic}
            onPress={() => setTopic(name)}
            iconRight={name === topic ? <CloseSmIcon /> : undefined}
          />
        ))}
        {topics.map((name) => (
          <Pill
            key={name}
            text={name}
            isActive={name === topic}
            activeColor={background.button}
            inactiveColor={grays.senary}
            useBorders={false}
            onPress={() => setTopic(name)}
          />
        ))}
      </Sample>
      <Sample name="SearchInput">
        <View style={{ marginHorizontal: -20 }}>
          <SearchInput
            icon={<SearchIcon size={16} />}
            placeholder="Search spaces"
            value={text}
            onChangeText={setText}
          />
        </View>
      </Sample>
      <Sample name="Checkbox and Switch" isRow>
        <Checkbox checked={isOn} onCheckmarkPress={() => setIsOn(!isOn)} accessibilityLabel="On" />
        <Checkbox
          checked={!isOn}
          onCheckmarkPress={() => setIsOn(!isOn)}
          accessibilityLabel="Off"
        />
        <Switch value={isOn} onValueChange={setIsOn} />
        <Switch value={!isOn} onValueChange={(value) => setIsOn(!value)} />
        <Switch value disabled />
      </Sample>
      <Sample name="ListItem">
        <View style={{ marginHorizontal: -20 }}>
          <ListItem text="Notifications" rightComponent={<ChevronRight />} />
          <ListItem
            text="Sounds"
            leftComponent={<SearchIcon />}
            rightComponent={<Switch value />}
          />
          <ListItem isLoading />
        </View>
      </Sample>
    </>
  );
}
