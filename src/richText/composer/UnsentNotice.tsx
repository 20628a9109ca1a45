import { type RefObject, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { canTakeBack, deliver, remove, type Submit, takeBack } from '@/data/writing/outbox';
import type { Draft, Outgoing } from '@/data/writing/records';
import type { FindSent } from '@/data/writing/sendOnce';
import { canBeSent, changeDraft, useDraft } from '@/data/writing/store';
import { t } from '@/i18n/translate';

import type { EditorHandle } from './editorTypes';
import { readWritten } from './readWritten';

const isUnsent = ({ state }: Outgoing) => state === 'unsent';
const getUnsent = ({ outbox }: Draft) => outbox.find(isUnsent);

type UnsentNoticeProps = {
  place: string;
  submit: Submit;
  find: FindSent;
  editor: RefObject<EditorHandle | null>;
};

/**
 * What was sent from here and didn't go through. It never comes back into the field by itself, where it
 * would slip into other words. Of several texts the oldest goes first.
 */
export function UnsentNotice({ place, submit, find, editor }: UnsentNoticeProps) {
  const { background, border, labels, messaging } = useTheme();
  const askFirst = useAskFirst();
  const unsent = useDraft(place, getUnsent);
  const count = useDraft(place, ({ outbox }) => outbox.filter(isUnsent).length) ?? 0;
  const canEdit = useDraft(place, (draft) => {
    const one = getUnsent(draft);
    return one && canTakeBack(draft, one);
  });
  const [isLooking, setIsLooking] = useState(false);
  if (!unsent) return null;

  const edit = async () => {
    setIsLooking(true);
    const isBack = await takeBack(unsent, find);
    setIsLooking(false);
    if (isBack) editor.current?.focusContentEditor();
  };
  const discard = () =>
    askFirst({ title: t('modal.discardQuestion'), action: t('modal.discard') }, () =>
      changeDraft(place, remove(unsent)),
    );
  // An old upload may be gone by now: the field offers to upload it again.
  const canTry = !unsent.isTargetGone && unsent.files.every(canBeSent);
  const actions: [string, () => void, boolean][] = [
    [t('fixedInput.tryAgain'), () => void deliver(unsent, submit), canTry],
    [t('fixedInput.edit'), () => void edit(), Boolean(canEdit)],
    [t('fixedInput.delete'), discard, true],
  ];
  return (
    <View
      {...keepFieldFocused}
      style={[styles.strip, { borderColor: border.primary, backgroundColor: background.secondary }]}
    >
      <Display type="footnote" color={labels.secondary} textAlign="left" numberOfLines={1}>
        <Display type="footnote-semibold" color={messaging.red}>
          {count > 1 ? `${t('fixedInput.notSent')} (${count})` : t('fixedInput.notSent')}
        </Display>
        {`  ${readWritten(unsent).split('\n')[0]}`}
      </Display>
      <View style={[styles.actions, isLooking && styles.resting]}>
        {actions
          .filter(([, , isOffered]) => isOffered)
          .map(([name, act]) => (
            <TouchableOpacity
              key={name}
              accessibilityRole="button"
              disabled={isLooking}
              onPress={act}
              style={styles.button}
            >
              <Display type="footnote-semibold" color={labels.primary}>
                {name}
              </Display>
            </TouchableOpacity>
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingTop: 8, paddingHorizontal: 16, borderBottomWidth: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  resting: { opacity: 0.5 },
  button: { minHeight: 36, justifyContent: 'center' },
});
