/*
 * Lists the notification preferences of one medium: headings, kinds of activity with a switch, and
 * spaces with either a switch or a link to their own choices. The preferences are first flattened
 * into typed rows, and Row picks the component for each type. The actions pass unchanged through
 * Row, and each component takes only the one it uses. Nothing is stored here, so a switch shows
 * what the preferences say and moves for good only when they change.
 */
import { StyleSheet, View } from 'react-native';

import { ChevronRight } from '@/components/icons/ChevronRight';
import { Switch } from '@/components/inputs/Switch';
import { List } from '@/components/lists/List';
import { ListItem } from '@/components/lists/ListItem';
import { HStack } from '@/components/stacks/HStack';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type {
  ActivityPreference,
  NotificationChoice,
  NotificationPreferences,
  SpacePreference,
} from '@/data/notifications/records';
import { t } from '@/i18n/translate';
import { asText } from '@/utils/asText';

import { getPreferenceRows, type PreferenceRow } from './getPreferenceRows';

/**
 * The change for a space takes its id as a string, so the number 12 has to be sent as '12'. A chat
 * space is instead handed over whole, for the next screen to use.
 */
type Actions = {
  updateNotificationPreferences: (change: { enabled: boolean; type: string }) => void;
  updateNotificationPreferencesForSpace: (change: {
    choice: NotificationChoice;
    id: string;
  }) => void;
  onPressChatSpace: (space: SpacePreference) => void;
};

/** The kinds of activity, then the member's spaces. */
export function NotificationPreferencesDetailsTemplate({
  preferences,
  ...actions
}: Actions & { preferences: NotificationPreferences }) {
  const { background } = useTheme();
  // Keys and types both come from the rows. The type also tells the list which rows are alike, as
  // a heading and a switch row have different layouts.
  return (
    <List
      testID="notification-preferences"
      data={getPreferenceRows(preferences)}
      keyExtractor={({ key }) => key}
      getItemType={({ type }) => type}
      renderItem={({ item }) => <Row row={item} {...actions} />}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={styles.content}
    />
  );
}

function Row({ row, ...actions }: Actions & { row: PreferenceRow }) {
  // The type narrows the row, so each case can reach only its own fields. A row type without a
  // case would fall through and return undefined.
  switch (row.type) {
    case 'header':
      return <Heading id={row.id} title={row.title} />;
    case 'activity':
      return <Activity activity={row.activity} {...actions} />;
    case 'space':
      // Chats know more choices than on and off, so they lead to a screen of their own instead of
      // showing a switch.
      return row.space.is_chat_space ? (
        <ChatSpace space={row.space} {...actions} />
      ) : (
        <Space space={row.space} {...actions} />
      );
  }
}

/**
 * The id serves only as the test id. The title is put in capitals as text, not through a style.
 */
function Heading({ id, title }: { id: string; title: string }) {
  const { background, labels } = useTheme();
  return (
    <View testID={id} style={[styles.heading, { backgroundColor: background.primary }]}>
      <Display type="tagline-semibold" color={labels.tertiary} textAlign="left">
        {title.toUpperCase()}
      </Display>
    </View>
  );
}

function Activity({
  activity: { type, name, enabled },
  updateNotificationPreferences,
}: Pick<Actions, 'updateNotificationPreferences'> & { activity: ActivityPreference }) {
  // The key is built from the activity's type, and the name from the preferences goes along as
  // text. The result labels both the row and its switch, so a screen reader can tell the switches
  // apart.
  const label = t(`notifications.newActivity.${type}`, undefined, asText(name));
  return (
    <ListItem
      text={label}
      rightComponent={
        <Switch
          accessibilityLabel={label}
          value={enabled}
          onValueChange={(isOn) => updateNotificationPreferences({ enabled: isOn, type })}
        />
      }
    />
  );
}

/** Everything or nothing: a choice that only chats know counts as off. */
function Space({
  space: { id, space_name, choice },
  updateNotificationPreferencesForSpace,
}: Pick<Actions, 'updateNotificationPreferencesForSpace'> & { space: SpacePreference }) {
  // The switch is on for 'all' alone. Turning it on sends 'all' and turning it off sends 'never',
  // so any other choice is overwritten at the first change.
  return (
    <ListItem
      text={space_name}
      rightComponent={
        <Switch
          accessibilityLabel={space_name}
          value={choice === 'all'}
          onValueChange={(isOn) =>
            updateNotificationPreferencesForSpace({
              choice: isOn ? 'all' : 'never',
              id: String(id),
            })
          }
        />
      }
    />
  );
}

/**
 * Shows the current choice and changes nothing itself; the press passes the whole space on, from
 * which the parent takes the id, choice and name.
 */
function ChatSpace({
  space,
  onPressChatSpace,
}: Pick<Actions, 'onPressChatSpace'> & { space: SpacePreference }) {
  const { labels } = useTheme();
  return (
    <ListItem
      text={space.space_name}
      onPress={() => onPressChatSpace(space)}
      rightComponent={
        <HStack spacing={8}>
          <Display color={labels.tertiary}>
            {t(`notifications.choices.${space.choice}`, undefined, '')}
          </Display>
          <ChevronRight />
        </HStack>
      }
    />
  );
}

/**
 * The bottom padding lets the last row scroll clear of the edge.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  heading: { paddingTop: 20, paddingBottom: 8, paddingHorizontal: 20 },
});
