import { useState } from 'react';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';

import { addEventToCalendar } from './addEventToCalendar';

type ConfirmationButtonProps = { post?: Post; onDone: () => void };

/** What the organiser offers to those who are going, or else the calendar. */
export function ConfirmationButton({ post, onDone }: ConfirmationButtonProps) {
  const { openUrl } = useOpenUrl();
  // Stays so until the sheet has gone: a second tap would add the event once more.
  const [isAdding, setIsAdding] = useState(false);
  const { confirmation_message_button_title: title, confirmation_message_button_link: link } =
    post?.event_setting_attributes ?? {};
  const hasOwnButton = Boolean(title && link);

  const add = async (event: Post) => {
    setIsAdding(true);
    if (await addEventToCalendar(event)) onDone();
    else setIsAdding(false);
  };
  const press = () => {
    if (link && hasOwnButton) void openUrl(link);
    else if (post) void add(post);
  };
  return (
    <RoundedButton
      title={(hasOwnButton && title) || t('events.addToCalendar')}
      // The organiser's words stay as they are.
      shouldCapitalizeTitle={false}
      size={RoundedButtonSizes.large}
      isLoading={isAdding}
      onPress={press}
      style={{ marginTop: 8 }}
    />
  );
}
