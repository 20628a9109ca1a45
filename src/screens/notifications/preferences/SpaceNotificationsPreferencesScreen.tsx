/*
 * Lets the member pick one of up to three choices for a single space and medium, both taken from
 * the route parameters. A tap marks the new choice at once and sends it afterwards, so the screen
 * doesn't wait for the server. If sending fails, the mark goes back.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { column } from '@/components/containers/column';
import { ListItem } from '@/components/lists/ListItem';
import { useTheme } from '@/components/theme/useTheme';
import { useUpdateNotificationPreferencesForSpace } from '@/data/notifications/preferences';
import type { NotificationChoice } from '@/data/notifications/records';
import { t } from '@/i18n/translate';
import type { ModalScreenProps } from '@/routes/routes';

import { RadioMark } from './RadioMark';

const choices: NotificationChoice[] = ['all', 'mention', 'never'];

/** How much of one chat space reaches the member by one medium. */
export function SpaceNotificationsPreferencesScreen({
  navigation,
  route,
}: ModalScreenProps<'ModalSpaceNotificationsPreferences'>) {
  const { medium, spacePreference } = route.params;
  const { id = '', space_name } = spacePreference;
  const { background } = useTheme();
  const { updateNotificationPreferencesForSpace } = useUpdateNotificationPreferencesForSpace();
  // The parameter only gives the first value; from then on this state decides which row is
  // checked. A space without a stored choice starts at 'never'.
  const [chosen, setChosen] = useState(spacePreference.choice ?? 'never');
  useLayoutEffect(() => navigation.setOptions({ title: space_name }), [navigation, space_name]);

  const pick = (choice: NotificationChoice) => {
    setChosen(choice);
    // With 'mention' chosen, a failed tap on 'all' returns to 'mention', the value of the render
    // in which the tap was made. If 'never' was tapped meanwhile, latest no longer equals 'all'
    // and stays.
    updateNotificationPreferencesForSpace({ id, choice, medium }).catch(() => {
      // The member was told. A later choice stands.
      setChosen((latest) => (latest === choice ? chosen : latest));
    });
  };

  return (
    <ScrollView style={{ backgroundColor: background.secondary }} contentContainerStyle={column}>
      {choices
        // In the app itself single messages of a chat are never notified.
        .filter((choice) => medium !== 'in_app' || choice !== 'all')
        .map((choice) => {
          const isChecked = chosen === choice;
          return (
            <ListItem
              key={choice}
              text={t(`notifications.choices.${choice}`)}
              isChecked={isChecked}
              rightComponent={<RadioMark isChecked={isChecked} />}
              onPress={() => pick(choice)}
            />
          );
        })}
    </ScrollView>
  );
}
