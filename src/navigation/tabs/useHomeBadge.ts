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
    // Not at the app's start, when the badge hasn't been seen yet.
    if (!isFirstOpening.current) setShown({ total, isSeen: true });
    isFirstOpening.current = false;
  };

  return { homeCount: shown.isSeen ? 0 : total, markAsSeen };
}
