import { parseJson } from '@/utils/parseJson';

/** Finds `null` as an entry of a list. As the value of a field it stands behind a colon. */
const EMPTY_ENTRY = /[[,]\s*null\b/;

/** This list keeps its empty entries: each stands for one placeholder in the text beside it. */
const PAIRED_WITH_MARKS = 'attachments_array';

const dropEmptyEntries = (field: string, value: unknown) =>
  Array.isArray(value) && field !== PAIRED_WITH_MARKS
    ? value.filter((entry) => entry !== null)
    : value;

/** Parses an answer and removes `null` from its lists, so that nobody has to check for it. */
export const parseAnswer = <T>(text: string, name: string): T =>
  parseJson(text, name, EMPTY_ENTRY.test(text) ? dropEmptyEntries : undefined);
