/*
 * Runs `fetchLinkPreview` on React Native's own `XMLHttpRequest`, with only the native networking
 * module replaced. The replacement hands an answer over part by part and counts the characters in
 * `mockTaken`, which shows whether the request was called off in time. Addresses that must not be
 * asked are checked by `mockAsk` staying uncalled.
 */
import { fetchLinkPreview } from './fetchLinkPreview';

type TakeId = (id: number) => void;
/**
 * `parts` may be a generator, so a huge answer is produced only as far as it is read.
 */
type Answer = { status?: number; type?: string; parts: Iterable<string> };

const mockAsk = jest.fn<Answer, [url: string]>();
let mockTaken = 0;

/** The phone's half of a request, which hands each part of an answer on until it is called off. */
jest.mock('react-native/Libraries/Network/RCTNetworking', () => {
  const listeners: Record<string, (event: unknown[]) => void> = {};
  let isWanted = true;
  const answer = ({ status = 200, type = 'text/html', parts }: Answer) => {
    listeners.didReceiveNetworkResponse!([1, status, { 'Content-Type': type }]);
    for (const part of parts) {
      // Checked before each part, so nothing is counted after an abort and the completion event is
      // not sent either.
      if (!isWanted) return;
      mockTaken += part.length;
      listeners.didReceiveNetworkIncrementalData!([1, part, mockTaken, -1]);
    }
    listeners.didCompleteNetworkResponse!([1]);
  };
  const phone = {
    addListener(name: string, listener: () => void) {
      listeners[name] = listener;
      return { remove: () => {} };
    },
    sendRequest(...given: unknown[]) {
      isWanted = true;
      // Tells the request its id. The events above carry the same 1, as a request ignores those of
      // other ids.
      (given[8] as TakeId)(1);
      // `mockAsk` runs at once and records the address; only the answer waits until sending has
      // returned.
      setImmediate(answer, mockAsk(given[2] as string));
    },
    abortRequest: () => void (isWanted = false),
  };
  return { __esModule: true, default: phone };
});

const url = 'https://www.magazine.co.uk/wood';
/**
 * The icon in the body must not appear in the preview, since reading stops at the body tag.
 */
const head = `<html><head><meta property="og:site_name" content="The Patient Hand">
  <link rel="shortcut icon" href="/icon.png"></head><body><link rel="icon" href="/no.png">`;

/**
 * About 82 million characters at most, so even a reader that never stops comes to an end.
 */
function* endless(start = '') {
  yield start;
  for (let part = 0; part < 10_000; part++) yield 'x'.repeat(8192);
}

beforeAll(() => {
  const phone = jest.requireActual<{ default: typeof XMLHttpRequest }>(
    'react-native/Libraries/Network/XMLHttpRequest',
  );
  global.XMLHttpRequest = phone.default;
});
beforeEach(() => {
  mockTaken = 0;
  mockAsk.mockReset();
});

const named = { siteName: 'The Patient Hand', favicons: ['https://www.magazine.co.uk/icon.png'] };

// The first page is split inside its link tag. The film and the refusal may take one part of 8192
// characters, but a second would pass 10,000.
test.each([
  ['a page', { parts: [head.slice(0, 80), head.slice(80)] }, named, 1000],
  ['a page without an end', { parts: endless(head) }, named, 1_000_000],
  ['a film', { type: 'video/mp4', parts: endless() }, { favicons: [] }, 10_000],
  ['a refusal', { status: 404, parts: endless(head) }, null, 10_000],
])('of %s no more is read than it takes', async (_, answer, preview, limit) => {
  mockAsk.mockReturnValue(answer);
  expect(await fetchLinkPreview(url)).toEqual(preview);
  expect(mockTaken).toBeLessThan(limit);
});

// The second address is the first one's host as a single number, which `URL` turns back into
// dotted form. The `http:` one fails by its protocol, whatever its name.
test.each([
  'https://192.168.1.1/reboot',
  'https://3232235777',
  'https://[fd00::1]',
  'https://router',
  'https://nas.local/',
  'http://a-name-of-the-router.com',
  'javascript:alert(1)',
])('nobody asks %s, which may stand in the home network', async (address) => {
  expect(await fetchLinkPreview(address)).toBeNull();
  expect(mockAsk).not.toHaveBeenCalled();
});
