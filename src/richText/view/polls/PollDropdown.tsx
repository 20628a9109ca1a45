/*
 * Shows a menu behind three dots whose submenu has a row for each result of a poll. The rows come
 * from the results but take their titles from the poll's options, matched by id. Choosing a row
 * opens the screen of that option's voters.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { asList } from '@/api/query/asList';
import { ThreeDotsIcon } from '@/components/icons/ThreeDotsIcon';
import { DropdownMenu, DropdownMenuItem, DropdownMenuSub } from '@/components/menus/DropdownMenu';
import type { PollData, PollResult } from '@/data/polls/records';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

type PollDropdownProps = { poll: PollData; pollResults: PollResult[] };

/** Leads to the voters of each option. */
export function PollDropdown({ poll, pollResults }: PollDropdownProps) {
  const navigation = useNavigation<AppNavigation>();
  return (
    <DropdownMenu trigger={<ThreeDotsIcon />} triggerStyle={styles.trigger}>
      <DropdownMenuSub title={t('post.polls.viewResults')}>
        {pollResults.map(({ poll_option_id: id }) => {
          // A result may name an option that the poll does not list. Its row then has an empty
          // title and leads nowhere.
          const pollOption = asList(poll.poll_options).find((option) => option.id === id);
          const showVoters = () => {
            // Unlike navigate, push adds a screen even when one of that name is already open.
            if (pollOption) navigation.push('VotedByScreen', { pollOption, poll });
          };
          return (
            <DropdownMenuItem key={id} title={pollOption?.value ?? ''} onSelect={showVoters} />
          );
        })}
      </DropdownMenuSub>
    </DropdownMenu>
  );
}

const styles = StyleSheet.create({ trigger: { width: 50, alignItems: 'flex-end' } });
