import { readFrameMessage } from './frameMessages';

const page = {} as Window;
const frame = { contentWindow: page };
const url = 'https://makers.kovalo.example/sign_up';
const origin = 'https://makers.kovalo.example';
const data = { kovaloWebView: true, url, text: 'hello' };

it('takes the messages of its own page', () => {
  expect(readFrameMessage({ source: page, origin, data }, frame)).toMatchObject({
    url,
    text: 'hello',
  });
});

it.each([
  ['another frame, or one inside the page', { source: {} as Window, origin, data }],
  ['a script that posts something else', { source: page, origin, data: { url, text: 'hello' } }],
  ['a plain text', { source: page, origin, data: 'hello' }],
])('ignores %s', (_case, event) => {
  expect(readFrameMessage(event, frame)).toBeNull();
});

it('does not believe a page that claims the address of another site', () => {
  const event = { source: page, origin: 'https://evil.example', data };
  expect(readFrameMessage(event, frame)?.url).toBe('https://evil.example');
});
