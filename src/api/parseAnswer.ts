import { parseJson } from '@/utils/parseJson';

/** An entry without a record. A field without a value stands behind a colon. */
const EMPTY_ENTRY = /[[,]\s*null\b/;

/** Each entry takes the place of one mark in the text beside the list: what follows must not move up. */
const PAIRED_WITH_MARKS = 'attachments_array';

const dropEmptyEntries = (field: string, value: unknown) =>
  Array.isArray(value) && field !== PAIRED_WITH_MARKS
    ? value.filter((entry) => entry !== null)
    : value;

/** Reads what the platform sends. Its lists come without empty entries, so nobody looks out for them. */
export const parseAnswer = <T>(text: string, name: string): T =>
  parseJson(text, name, EMPTY_ENTRY.test(text) ? dropEmptyEntries : undefined);
