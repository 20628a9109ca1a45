/*
 * Checks the plain functions that prepare HTML and read height reports, without drawing a
 * component. Strings go through the document helpers and the video check, and hand-made messages
 * go through getReportedHeight.
 */
import { namesVideoSite } from '@/richText/document/videoSites';

import { getSheetDocument, isFullDocument } from './htmlDocument';
import { ALL_HEIGHTS, DOCUMENT_HEIGHTS, getReportedHeight } from './pageMessages';

// Both ends are needed: the third case lacks the closing tag and the fourth the opening one.
// Letter case and space around the text do not matter.
test.each([
  ['<HTML><head></head><body>Hi</body></html>', true],
  ['  <!DOCTYPE html><html></html>', true],
  ['<html><p>never closed', false],
  ['<p>text</p></html>', false],
])('%s is a whole document: %s', (html, isWhole) => {
  expect(isFullDocument(html)).toBe(isWhole);
});

test('a whole document gets only what its head lacks', () => {
  const withHead = (head: string) => getSheetDocument(`<html><head>${head}</head></html>`);
  expect(withHead('')).toMatch(/^<html><head><meta name="viewport"[^>]+><\/head>/);
  const own = '<meta name="viewport" content="x">';
  expect(withHead(own)).toBe(`<html><head>${own}</head></html>`);
});

test('addresses without a scheme get one, everywhere', () => {
  const page = getSheetDocument('<img src="//a.example/1"><img src="//a.example/2">');
  expect(page).toContain(
    '<body><img src="https://a.example/1"><img src="https://a.example/2"></body>',
  );
});

test.each([
  ['<iframe src="https://player.Vimeo.com/1">', true],
  ['<p>A film evening</p>', false],
])('%s holds a video: %s', (html, holdsVideo) => expect(namesVideoSite(html)).toBe(holdsVideo));

test('the height that a page reports', () => {
  const values = {
    documentHeight: 10,
    documentScrollHeight: 30,
    bodyHeight: 40,
    bodyScrollHeight: 5,
  };
  const report = { type: 'height', values };
  // Only the two document heights count here, so the 40 of the body is left out.
  expect(getReportedHeight(report, DOCUMENT_HEIGHTS)).toBe(30);
  expect(getReportedHeight(report, ALL_HEIGHTS)).toBe(40);
  // One bad value spoils the whole report: 'high' and undefined become NaN, which Math.max passes
  // on, and Infinity fails the finite check, although the other three heights are fine.
  for (const documentHeight of ['high', undefined, Infinity]) {
    const broken = { type: 'height', values: { ...values, documentHeight } };
    expect(getReportedHeight(broken, ALL_HEIGHTS)).toBeUndefined();
  }
  expect(getReportedHeight({ type: 'height' }, ALL_HEIGHTS)).toBeUndefined();
});
