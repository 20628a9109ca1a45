import { toggleMark } from 'prosemirror-commands';
import type { EditorState } from 'prosemirror-state';

import type { ActiveFormat, TextFormat } from '../editorTypes';
import { schema } from './schema';

const marks = {
  bold: schema.marks.b!,
  italic: schema.marks.i!,
  underline: schema.marks.u!,
  strikethrough: schema.marks.strike!,
  link: schema.marks.a!,
};

export const toggleFormat = (format: TextFormat) => toggleMark(marks[format]);

/** What the selected text is, or what is typed next will be. */
export const getActiveFormats = ({ selection, storedMarks, doc }: EditorState) =>
  (Object.keys(marks) as ActiveFormat[]).filter((format) => {
    const mark = marks[format];
    return selection.empty
      ? mark.isInSet(storedMarks ?? selection.$from.marks())
      : doc.rangeHasMark(selection.from, selection.to, mark);
  });
