import { useRef, useState } from 'react';

import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import { removeHtmlTags } from '@/data/richText/editorText';
import { escapeText } from '@/richText/document/html';

import {
  getEntityElementForRichTextInput,
  getMentionElementForRichTextInput,
} from '../chips/chips';
import {
  getMentionIndexModified,
  isSameChip,
  removeMentionAtIndexInHtml,
} from '../chips/editedChips';
import { parseHtml } from '../chips/htmlTree';
import { containsMention } from '../chips/plainText';
import type { PageMessage } from '../editorPage/messages';
import type {
  EditorHtml,
  EntitySuggestion,
  MentionSuggestion,
  MentionTrigger,
} from '../editorTypes';
import { followInput, noTrigger, startTrigger } from './mentionTrigger';
import type { EditorPageControl } from './usePageCommands';

const createKey = () => String(Math.ceil(Math.random() * 100_000));

type EditorTextOptions = {
  page: EditorPageControl;
  onChange: (html: EditorHtml, isTyped: boolean) => void;
  closeFormatting: () => void;
};

/** Hands on what is written, and turns "@" and "#" into chips and edited chips back into those. */
export function useEditorText({ page, onChange, closeFormatting }: EditorTextOptions) {
  const lastHtml = useRef<EditorHtml>('');
  /** What the page is about to show in place of an edited chip. */
  const reopened = useRef<{ text: string; trigger: MentionTrigger }>(undefined);
  const [trigger, setTrigger] = useState(noTrigger);

  const handOn = (html: EditorHtml, isTyped: boolean) => {
    lastHtml.current = html;
    onChange(html, isTyped);
  };

  const setContentHTML = (html: EditorHtml) => {
    page.changeText(lastHtml.current, html);
    // Set at once: before the page has started, the editor would pass for empty.
    lastHtml.current = html;
  };

  const handleContent = (message: PageMessage & { type: 'content' }) => {
    // Stale: the page tells anew what was typed.
    if (!page.isUpToDate(message)) return;
    const { html, isFromApp } = message;
    if (!removeHtmlTags(html)) {
      handOn('', !isFromApp);
      setTrigger(noTrigger);
      closeFormatting();
      return;
    }
    const tree = parseHtml(html);
    const lastTree = parseHtml(lastHtml.current);
    const edited = getMentionIndexModified(tree, lastTree);
    // Another text put in by the app may hold as many chips as the one before.
    if (edited.type && !isFromApp && isSameChip(tree, lastTree, edited.index)) {
      const withoutChip = removeMentionAtIndexInHtml(tree, edited.index);
      const opened = startTrigger(edited.type === 'mention' ? '@' : '#');
      page.changeStep(html, withoutChip);
      handOn(withoutChip, true);
      setTrigger(opened);
      reopened.current = { text: removeHtmlTags(withoutChip), trigger: opened };
      return;
    }
    handOn(html, !isFromApp);
    // What was deleted until the page had changed belonged to the chip.
    const isReopened = reopened.current?.text === removeHtmlTags(html);
    const opened = isReopened ? reopened.current?.trigger : undefined;
    reopened.current = undefined;
    setTrigger(
      (current) =>
        opened ?? (containsMention(html, escapeText(current.text)) ? current : noTrigger),
    );
  };

  const insertChip = (chip: EditorHtml) => {
    page.run('replaceTyped', trigger.text, chip);
    closeFormatting();
    setTrigger(noTrigger);
    page.focus();
  };

  return {
    trigger,
    getContentHTML: () => lastHtml.current,
    setContentHTML,
    /** Fills a new page. */
    restore(html: EditorHtml) {
      lastHtml.current = '';
      setContentHTML(html);
    },
    handleContent,
    handleInput: (input: PageMessage & { type: 'input' }) =>
      setTrigger((current) => followInput(current, input)),
    onSelectMention({ name, sgid, mention_scope }: MentionSuggestion) {
      report(`Mention selected: ${mention_scope ?? 'member'}`);
      insertChip(getMentionElementForRichTextInput({ name, sgid, randomMentionKey: createKey() }));
    },
    onSelectEntity({ name, sgid, type }: EntitySuggestion) {
      report(`Entity selected: ${type}`);
      insertChip(getEntityElementForRichTextInput({ name, sgid, type, randomKey: createKey() }));
    },
  };
}

const report = (message: string) =>
  addBreadcrumb({ category: 'rich text input', level: 'info', message });
