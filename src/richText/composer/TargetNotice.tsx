import type { RefObject } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { keepFieldFocused } from '@/components/buttons/keepFieldFocused';
import { column } from '@/components/containers/column';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { endEdit, endReply } from '@/data/writing/changes';
import type { Draft } from '@/data/writing/records';
import { changeDraft, getDraft, useDraft } from '@/data/writing/store';
import { isUntouched } from '@/data/writing/written';
import { t } from '@/i18n/translate';

import type { EditorHandle } from './editorTypes';

const describe = ({ edit, answers }: Draft) => {
  if (edit) return t('chatThread.edit');
  return answers ? t('fixedInput.replyTo', { name: answers.name ?? '' }) : '';
};

type TargetNoticeProps = { place: string; editor: RefObject<EditorHandle | null> };

/** Says above the field whom its text answers, or that it is a message of before, and ends that. */
export function TargetNotice({ place, editor }: TargetNoticeProps) {
  const { background, labels } = useTheme();
  const askFirst = useAskFirst();
  const target = useDraft(place, describe);
  if (!target) return null;

  const end = (change: (draft: Draft) => Draft) => changeDraft(place, change);
  const cancel = async () => {
    await editor.current?.settle();
    const { edit } = getDraft(place) ?? {};
    if (!edit) end(endReply);
    else if (isUntouched(edit)) end(endEdit);
    else
      askFirst({ title: t('modal.discardQuestion'), action: t('modal.discard') }, () =>
        end(endEdit),
      );
  };
  return (
    <View {...keepFieldFocused} style={[styles.line, { backgroundColor: background.secondary }]}>
      <Display
        type="footnote-semibold"
        color={labels.tertiary}
        textAlign="left"
        numberOfLines={1}
        style={styles.target}
      >
        {target}
      </Display>
      <TouchableOpacity
        accessibilityLabel={t('chatThread.cancel')}
        accessibilityRole="button"
        hitSlop={8}
        onPress={() => void cancel()}
        style={styles.button}
      >
        <CloseSmIcon size={20} color={labels.tertiary} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...column, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  target: { flex: 1 },
  button: { paddingVertical: 8, paddingHorizontal: 16 },
});
