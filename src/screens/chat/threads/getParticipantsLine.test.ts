import { getParticipantsLine } from './getParticipantsLine';

test.each([
  [[], ''],
  [['Ann', 'Ann'], 'Ann'],
  [['Ann', 'Ben', 'Ann', 'Ben'], 'Ann and Ben'],
  [['Ann', 'Ben', undefined, 'Cleo'], 'Ann, Ben and 1 other'],
  [['Ann', 'Ben', 'Cleo', 'Dev', 'Eli', 'Fay'], 'Ann, Ben and 4 others'],
])('%j: %s', (names, line) => expect(getParticipantsLine(names)).toBe(line));
