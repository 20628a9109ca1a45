import type { CommunityMember } from '@/data/session/records';
import type { WebViewMessageEvent } from '@/device/webView/types';
import { namesVideoSite } from '@/richText/document/videoSites';

import { getSheetDocument, isFullDocument, withFirstScript } from './htmlDocument';
import { getHtmlSource, isOwnDocument } from './htmlSource';
import { ALL_HEIGHTS, DOCUMENT_HEIGHTS, getReportedHeight, readOwnMessage } from './pageMessages';
import { getMemberScript } from './pageScripts';

test.each([
  ['<HTML><head></head><body>Hi</body></html>', true],
  ['  <!DOCTYPE html><html></html>', true],
  ['<html><p>never closed', false],
  ['<p>text</p></html>', false],
])('%s is a whole document: %s', (html, isWhole) => {
  expect(isFullDocument(html)).toBe(isWhole);
});

test('a whole document gets only what its head lacks', () => {
  const withHead = (head: string) => getSheetDocument(`<html><head>${head}</head></html>`, 'red');
  expect(withHead('')).toMatch(
    /^<html><head><meta name="viewport"[^>]+><base href="[^"]+\/"><\/head>/,
  );
  const own = '<meta name="viewport" content="x"><base href="/here">';
  expect(withHead(own)).toBe(`<html><head>${own}</head></html>`);
});

test('addresses without a scheme get one, everywhere', () => {
  const page = getSheetDocument('<img src="//a.example/1"><img src="//a.example/2">', 'red');
  expect(page).toContain(
    '<body><img src="https://a.example/1"><img src="https://a.example/2"></body>',
  );
});

test.each([
  ['<iframe src="https://player.Vimeo.com/1">', true],
  ['<p>A film evening</p>', false],
])('%s holds a video: %s', (html, holdsVideo) => expect(namesVideoSite(html)).toBe(holdsVideo));

test('the page learns who looks at it, whatever they are called', () => {
  const name = 'Ana "\\" </script><!--<script>';
  const member = { name, roles: { admin: true } } as CommunityMember;
  const page = withFirstScript('<!doctype html><p>', getMemberScript(member));
  const [, script = ''] = /^<!doctype html><script>(.*?)<\/script><p>$/.exec(page) ?? [];
  const window: { kovaloUser?: unknown } = {};
  const document = { currentScript: { remove: jest.fn() } };
  // oxlint-disable-next-line typescript/no-implied-eval -- as the page runs it
  new Function('window', 'document', script)(window, document);
  expect(document.currentScript.remove).toHaveBeenCalled();
  expect(window.kovaloUser).toEqual({
    name,
    email: null,
    publicUid: null,
    isAdmin: true,
    isModerator: null,
  });
});

test('only the document itself is heard', () => {
  const source = getHtmlSource('<p>');
  const say = (url: string, data = '{"type":"height"}') =>
    readOwnMessage({ nativeEvent: { url, data } } as WebViewMessageEvent, source);
  expect(say(source.baseUrl)).toEqual({ type: 'height' });
  expect(say('https://elsewhere.example')).toBeUndefined();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  expect([say(source.baseUrl, 'hello'), say(source.baseUrl, '7')]).toEqual([null, undefined]);

  expect(isOwnDocument(`${source.baseUrl}/#top`)).toBe(true);
  expect(isOwnDocument(`${source.baseUrl}/c/space`)).toBe(false);
});

test('the height that a page reports', () => {
  const values = {
    documentHeight: 10,
    documentScrollHeight: 30,
    bodyHeight: 40,
    bodyScrollHeight: 5,
  };
  const report = { type: 'height', values };
  expect(getReportedHeight(report, DOCUMENT_HEIGHTS)).toBe(30);
  expect(getReportedHeight(report, ALL_HEIGHTS)).toBe(40);
  for (const documentHeight of ['high', undefined, Infinity]) {
    const broken = { type: 'height', values: { ...values, documentHeight } };
    expect(getReportedHeight(broken, ALL_HEIGHTS)).toBeUndefined();
  }
  expect(getReportedHeight({ type: 'height' }, ALL_HEIGHTS)).toBeUndefined();
});
