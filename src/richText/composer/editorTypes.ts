export type { EntitySuggestion, MentionSuggestion } from '@/data/mentions/records';

/**
 * What the editor holds, as markup: one `div` a line, in it text, `br`, the marks `b`, `i`, `u`,
 * `strike` and `a`, and the chips `mention` and `entity`. An editor without text gives "".
 */
export type EditorHtml = string;

/** Marks that a member can set on selected text, or on what is typed next. */
export type TextFormat = 'bold' | 'italic' | 'underline' | 'strikethrough';

/** What the text at the cursor is; the toolbar shows these as pressed. */
export type ActiveFormat = TextFormat | 'link';

/** Drives the editor. What is asked before its page has loaded happens once it has. */
export type EditorHandle = {
  getContentHTML: () => EditorHtml;
  /** Waits until all that was typed has been told, for whoever takes the whole text. */
  settle: () => Promise<void>;
  /** Letters that are on their way from the page stay. */
  setContentHTML: (html: EditorHtml) => void;
  /** Puts the text in at the cursor, where writing goes on. */
  insertText: (text: string) => void;
  insertHTML: (html: EditorHtml) => void;
  insertLink: (title: string, address: string) => void;
  /** Of the selected text, or of what is written next. */
  toggleFormat: (format: TextFormat) => void;
  /** Also raises the keyboard. */
  focusContentEditor: () => void;
  blurContentEditor: () => void;
};

/** What a member types behind "@" or "#", while a suggestion for it may be chosen. */
export type MentionTrigger = {
  /** With the character it began with; empty when nothing is being looked for. */
  text: string;
  isMentioning: boolean;
  initialChar: '@' | '#' | '';
};

export type SuggestionListProps<Suggestion> = {
  suggestions: Suggestion[];
  isLoading: boolean;
  onSelect: (suggestion: Suggestion) => void;
  /** How far the list stands above the lower edge of what holds it. */
  bottom?: number;
  /** The same from the upper edge; it wins. */
  top?: number;
};

/** A button of the row below the editor. */
export type ComposerOption = {
  iconName: 'hashtag' | 'mention' | 'image' | 'attach-outline' | 'gif' | 'mic';
  onPress: () => void;
};
