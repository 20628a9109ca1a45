import { useState } from 'react';

import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useLogout } from '@/data/session/useLogout';
import { t } from '@/i18n/translate';
import { closeAllWhenSure } from '@/routes/unsavedPages';

import { findUnfinished } from './findUnfinished';

/** Signs the member out, and asks first when something unfinished would go with the session. */
export function useSignOut() {
  const logout = useLogout();
  const askFirst = useAskFirst();
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = () =>
    closeAllWhenSure(() => {
      setIsLeaving(true);
      void logout().finally(() => setIsLeaving(false));
    });
  const signOut = async () => {
    const unfinished = await findUnfinished().catch(() => []);
    if (unfinished.length === 0) return leave();
    const things = unfinished.map(([kind, count]) => t(`signOut.${kind}`, { count }));
    askFirst(
      {
        title: t('signOut.question'),
        message: t('signOut.unfinished', { things: things.join(', ') }),
        action: t('account.logout'),
      },
      leave,
    );
  };
  return { signOut, isLeaving };
}
