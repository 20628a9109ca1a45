import { type RefObject, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { column } from '@/components/containers/column';
import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import {
  canTryAgain,
  hasArrived,
  remove,
  type Submit,
  takeBack,
  tryAgain,
} from '@/data/writing/outbox';
import type { Outgoing, Written } from '@/data/writing/records';
import type { FindSent } from '@/data/writing/sendOnce';
import { changeDraft, getDraft, useDraft } from '@/data/writing/store';
import { isFreeFor, isUnsent } from '@/data/writing/written';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import type { EditorHandle } from './editorTypes';
import { readWritten } from './readWritten';

const describe = ({ edits, answers }: Outgoing) => {
  if (edits) return t('fixedInput.editOfMessage');
  return answers?.name && t('fixedInput.replyTo', { name: answers.name });
};

type UnsentNoticeProps = {
  /** The place whose field stands below. */
  place: string;
  outboxPlace: string;
  /** Shows only what answers the same comment. */
  answers?: Written['answers'];
  submit: Submit;
  find: FindSent;
  editor: RefObject<EditorHandle | null>;
};

/**
 * What was sent from here and didn't go through. It never comes back into the field by itself, where it
 * would slip into other words. Of several texts the oldest goes first.
 */
export function UnsentNotice({
  place,
  outboxPlace,
  answers,
  submit,
  find,
  editor,
}: UnsentNoticeProps) {
  const { background, border, labels, messaging } = useTheme();
  const askFirst = useAskFirst();
  const outbox = useDraft(outboxPlace, (draft) => draft.outbox) ?? [];
  const unsent = outbox.filter(
    (one) => isUnsent(one) && (!answers || one.answers?.commentId === answers.commentId),
  );
  const [first] = unsent;
  const [openKey, setOpenKey] = useState<string>();
  const [isLooking, setIsLooking] = useState(false);
  if (!first) return null;

  const edit = async () => {
    const draft = getDraft(place);
    if (draft && !isFreeFor(first, draft)) return showToast(t('fixedInput.fieldIsTaken'));
    setIsLooking(true);
    const arrived = await hasArrived(first, find);
    setIsLooking(false);
    const take = () => {
      takeBack(first, place);
      editor.current?.focusContentEditor();
    };
    if (arrived === false) take();
    // Changed, it may stand there beside the first one.
    if (arrived === undefined)
      askFirst({ title: t('fixedInput.mayHaveArrived'), action: t('fixedInput.edit') }, take);
  };
  const discard = () =>
    askFirst({ title: t('modal.discardQuestion'), action: t('modal.discard') }, () =>
      changeDraft(outboxPlace, remove(first)),
    );
  const isResting = isLooking || first.state === 'retrying';
  const actions: [string, () => void, boolean][] = [
    [t('fixedInput.tryAgain'), () => void tryAgain(unsent, submit), canTryAgain(first)],
    [t('fixedInput.edit'), () => void edit(), true],
    [t('fixedInput.delete'), discard, true],
  ];
  const isOpen = openKey === first.key;
  const text = readWritten(first);
  const summary = [describe(first), !isOpen && text.split('\n')[0]].filter(Boolean).join(': ');
  return (
    <View
      style={[styles.strip, { borderColor: border.primary, backgroundColor: background.secondary }]}
    >
      <TouchableOpacity
        {...keepFieldFocused}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpenKey(isOpen ? undefined : first.key)}
      >
        <Display type="footnote" color={labels.secondary} textAlign="left" numberOfLines={1}>
          <Display type="footnote-semibold" color={messaging.red}>
            {unsent.length > 1
              ? `${t('fixedInput.notSent')} (${unsent.length})`
              : t('fixedInput.notSent')}
          </Display>
          {`  ${summary}`}
        </Display>
      </TouchableOpacity>
      {isOpen && (
        <ScrollView style={styles.whole}>
          <Display selectable type="footnote" color={labels.primary} textAlign="left">
            {text}
          </Display>
        </ScrollView>
      )}
      <View {...keepFieldFocused} style={styles.actions}>
        {actions.map(([name, act, isOffered]) => (
          <TouchableOpacity
            key={name}
            accessibilityRole="button"
            disabled={isResting || !isOffered}
            onPress={act}
            style={[styles.button, (isResting || !isOffered) && styles.resting]}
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
  strip: { ...column, paddingTop: 8, paddingHorizontal: 16, borderBottomWidth: 1 },
  whole: { flexGrow: 0, maxHeight: 120, marginTop: 4 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  button: { minHeight: 36, justifyContent: 'center' },
  resting: { opacity: 0.4 },
});
