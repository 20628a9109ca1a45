import { useRef, useState } from 'react';

import { useGetUnreadSpaceNotifications } from '@/data/spaces/queries';

/** Counts what is unread in the spaces, until the home screen opens once more. */
export function useHomeBadge() {
  const { totalUnreadNotificationsCount: total } = useGetUnreadSpaceNotifications();
  const [shown, setShown] = useState({ total, isSeen: false });
  const isFirstOpening = useRef(true);

  // A new total counts as unseen, even when it equals one that was seen before.
  if (shown.total !== total) setShown({ total, isSeen: false });

  const markAsSeen = () => {
    // The app's start doesn't count: nobody has had the chance to see the badge.
    if (!isFirstOpening.current) setShown({ total, isSeen: true });
    isFirstOpening.current = false;
  };

  return { homeCount: shown.isSeen ? 0 : total, markAsSeen };
}
