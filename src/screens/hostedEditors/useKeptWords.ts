import { setStringAsync } from 'expo-clipboard';
import { useEffect } from 'react';

import { replace } from '@/data/drafts/changes';
import { getPagePlace } from '@/data/drafts/places';
import { changeDraft, getDraft, NOTHING, readDraft } from '@/data/drafts/store';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';
import { getBeginning } from '@/utils/getBeginning';

const forget = (place: string) => changeDraft(place, (held) => replace(held, NOTHING));

/**
 * A copy of what is being written in a page's editor. The system may end the app, or the page, while
 * the member looks something up: then nothing else has the words.
 */
export function useKeptWords(path: string) {
  const place = getPagePlace(useCommunityId(), path);
  // Whoever closes the page has saved, or has been asked.
  useEffect(() => () => forget(place), [place]);

  return {
    keep: (text: string) => changeDraft(place, (held) => ({ ...held, text })),
    /** Only the page knows how to fill its editor, so the member pastes them. */
    async offer() {
      await readDraft(place);
      const { text = '' } = getDraft(place) ?? {};
      if (!text) return;
      const copy = () =>
        void setStringAsync(text).then(
          () => forget(place),
          () => {},
        );
      showAlert(t('modal.unsavedWords'), getBeginning(text), [
        { text: t('modal.discard'), style: 'destructive', onPress: () => forget(place) },
        { text: t('chatThread.copy'), onPress: copy },
      ]);
    },
  };
}
