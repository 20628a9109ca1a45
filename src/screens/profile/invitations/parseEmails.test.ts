import { parseEmails } from './parseEmails';

test.each([
  [' a@b.example ,c@d.example', ['a@b.example', 'c@d.example']],
  ['a@b.example, a@b.example', ['a@b.example', 'a@b.example']],
  ['a@b.example, ', ['a@b.example']],
  ['a@b.example, somebody', undefined],
  ['', undefined],
])('"%s"', (text, emails) => expect(parseEmails(text)).toEqual(emails));
