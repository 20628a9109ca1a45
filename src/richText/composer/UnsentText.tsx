import { type RefObject, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useNoteScreen } from '@/components/sheets/useNoteScreen';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import * as outbox from '@/data/writing/outbox';
import type { Outgoing } from '@/data/writing/records';
import type { FindSent } from '@/data/writing/sendOnce';
import { changeDraft, getDraft } from '@/data/writing/store';
import { getOutcome, isFreeFor } from '@/data/writing/written';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { getBeginning } from '@/utils/getBeginning';

import type { EditorHandle } from './editorTypes';
import { readTarget, readWritten } from './readWritten';

/** The field below, and how its texts are sent and looked for. */
export type Composer = {
  place: string;
  submit: outbox.Submit;
  find: FindSent;
  editor: RefObject<EditorHandle | null>;
};

type Props = { unsent: Outgoing; isOpen: boolean; onOpen: () => void; composer: Composer };

/** One text that wasn't sent; open, it shows more of it, and what can be done. */
export function UnsentText({ unsent, isOpen, onOpen, composer }: Props) {
  const { place, submit, find, editor } = composer;
  const { state, reason } = unsent;
  const { labels, messaging } = useTheme();
  const askFirst = useAskFirst();
  const noteScreen = useNoteScreen();
  const [isLooking, setIsLooking] = useState(false);
  const [isUnfolded, setIsUnfolded] = useState(false);
  const isWhole = isOpen && isUnfolded;
  const text = readWritten(unsent);

  /** Goes on unless it has arrived, and tells whether that is known. */
  const afterLooking = async (goOn: (isKnown: boolean) => void) => {
    const isStillHere = noteScreen();
    setIsLooking(true);
    const arrived = await outbox.hasArrived(unsent, find);
    setIsLooking(false);
    if (!arrived && isStillHere()) goOn(arrived === false);
  };
  const edit = () => {
    const draft = getDraft(place);
    if (draft && !isFreeFor(unsent, draft)) return showToast(t('fixedInput.fieldIsTaken'));
    const take = () => {
      outbox.takeBack(unsent, place);
      editor.current?.focusContentEditor();
    };
    void afterLooking((isKnown) => {
      if (isKnown) return take();
      // Changed, it may stand there beside the first one.
      askFirst({ title: t('fixedInput.mayHaveArrived'), action: t('fixedInput.edit') }, take);
    });
  };
  const discard = () =>
    void afterLooking((isKnown) => {
      const title = t('modal.discardQuestion');
      // It goes from here alone, and others may read it.
      const message = getBeginning(text) + (isKnown ? '' : `\n\n${t('errors.noAnswer')}`);
      askFirst({ title, message, action: t('modal.discard') }, () =>
        changeDraft(unsent.place, outbox.remove(unsent)),
      );
    });
  const work =
    state === 'retrying' ? t('fixedInput.sending') : isLooking && t('fixedInput.looking');
  const words = [readTarget(unsent), !isWhole && text].filter(Boolean).join(': ');
  const canTryAgain = outbox.canTryAgain(unsent);
  const actions: [string, () => void, boolean][] = [
    [t('fixedInput.tryAgain'), () => void outbox.tryAgain(unsent, submit), canTryAgain],
    [t('fixedInput.edit'), edit, true],
    [t('fixedInput.delete'), discard, true],
  ];
  return (
    <>
      <TouchableOpacity
        {...keepFieldFocused}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => (isOpen ? setIsUnfolded(!isUnfolded) : onOpen())}
        style={styles.line}
      >
        <Display type="footnote" color={labels.secondary} textAlign="left" numberOfLines={1}>
          <Display type="footnote-semibold" color={work ? labels.primary : messaging.red}>
            {work || getOutcome(unsent)}
          </Display>
          {`\u00A0 ${words}`}
        </Display>
        {isOpen && !work && reason && (
          <Display type="footnote" color={labels.tertiary} textAlign="left" numberOfLines={2}>
            {reason}
          </Display>
        )}
      </TouchableOpacity>
      {isOpen && (
        <View {...keepFieldFocused} style={styles.actions}>
          {actions.map(([name, act, isOffered]) => (
            <TouchableOpacity
              key={name}
              accessibilityRole="button"
              disabled={Boolean(work) || !isOffered}
              onPress={act}
              style={[styles.line, (work || !isOffered) && styles.resting]}
            >
              <Display type="footnote-semibold" color={labels.primary}>
                {name}
              </Display>
            </TouchableOpacity>
          ))}
        </View>
      )}
      {isWhole && (
        <Display selectable type="footnote" color={labels.primary} textAlign="left">
          {text}
        </Display>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  line: { minHeight: 36, paddingVertical: 6, justifyContent: 'center' },
  resting: { opacity: 0.4 },
});
