import { useState } from 'react';
import { View } from 'react-native';

import { CheckIcon } from '@/components/icons/CheckIcon';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Checkbox } from '@/components/inputs/Checkbox';
import { Pill } from '@/components/inputs/Pill';
import { QuizItem } from '@/components/inputs/QuizItem';
import { SearchInput } from '@/components/inputs/SearchInput';
import { Switch } from '@/components/inputs/Switch';
import { ListItem } from '@/components/lists/ListItem';
import { useTheme } from '@/components/theme/useTheme';

import { Sample } from '../Sample';

const topics = ['Everything', 'Design', 'Engineering', 'Upcoming'];

export function Section() {
  const { background, grays, labels, messaging } = useTheme();
  const [text, setText] = useState('');
  const [isOn, setIsOn] = useState(true);
  const [topic, setTopic] = useState<string | undefined>(topics[0]);
  return (
    <>
      <Sample name="Pill: borders, fills" isRow>
        {topics.map((name) => (
          <Pill
            key={name}
            text={name}
            isActive={name === topic}
            onPress={() => setTopic(name)}
            iconLeft={name === topic ? <CheckIcon color={labels.primary} /> : undefined}
            iconRight={name === topic ? <CloseSmIcon accessibilityLabel="Remove" /> : undefined}
            onIconRightPress={name === topic ? () => setTopic(undefined) : undefined}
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
          <View style={{ height: 12 }} />
          <SearchInput
            placeholder="Without a border"
            backgroundColor={grays.senary}
            hasBorder={false}
            height={44}
            iconRight={<SearchIcon size={16} />}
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
        <Switch accessibilityLabel="On" value={isOn} onValueChange={setIsOn} />
        <Switch accessibilityLabel="Off" value={!isOn} onValueChange={(value) => setIsOn(!value)} />
        <Switch accessibilityLabel="Disabled" value disabled />
      </Sample>
      <Sample name="QuizItem: one or several answers, the neutral state">
        {[false, true].map((isMultiSelect) => (
          <QuizItem
            key={String(isMultiSelect)}
            option={{ id: 1, value: isMultiSelect ? 'Oak and ash' : 'Monthly', suffix: 'R$9,90' }}
            isMultiSelect={isMultiSelect}
            isSelected={isOn}
            onPress={() => setIsOn(!isOn)}
          />
        ))}
        <QuizItem option={{ id: 2, value: 'Only shown' }} isSelected disabled />
        <QuizItem
          option={{ id: 3, value: 'The answer given' }}
          isSelected
          disabled
          shouldShowDisabledState={false}
          shouldShowNeutralState
        />
      </Sample>
      <Sample name="ListItem">
        <View style={{ marginHorizontal: -20 }}>
          <ListItem
            text="Notifications"
            rightComponent={<ChevronRight />}
            onPress={() => setIsOn(!isOn)}
          />
          <ListItem
            text="Sounds"
            leftComponent={<SearchIcon />}
            rightComponent={
              <Switch accessibilityLabel="Sounds" value={isOn} onValueChange={setIsOn} />
            }
          />
          <ListItem
            text="Leave the space"
            textColor={messaging.red}
            hasSeparator={false}
            onPress={() => setIsOn(!isOn)}
          />
          <ListItem isLoading />
        </View>
      </Sample>
    </>
  );
}
