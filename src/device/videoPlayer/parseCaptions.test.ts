/*
 * Checks parseCaptions on a small WebVTT file with Windows line ends, a header, a note, tags and
 * an entity.
 */
import { parseCaptions } from './parseCaptions';

it('reads numbered, positioned and styled captions, and skips everything else', () => {
  const file = [
    'WEBVTT - English',
    '',
    'NOTE made by hand',
    '',
    '1',
    '00:01.500 --> 00:04.000 align:start line:0',
    '<v Ada>Tea &amp; <i>talk</i>',
    'at four',
    '',
    '01:00:02.000 --> 01:00:03.250',
    'Goodbye',
    '',
  ].join('\r\n');
  // The hour counts too: 01:00:02.000 is 3600 + 2 seconds.
  expect(parseCaptions(file)).toEqual([
    { start: 1.5, end: 4, text: 'Tea & talk\nat four' },
    { start: 3602, end: 3603.25, text: 'Goodbye' },
  ]);
});
