/*
 * Runs `getInitialURL` with a faked launch address and a faked server answer, and looks at both
 * possible outcomes: an address returned for the navigation, or null with the browser opened
 * instead. The rewriting in between is the real code.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { addBreadcrumb } from '@/config/crashReporting/crashReporting';
import { getLaunchLink } from '@/device/incomingLinks/incomingLinks';
import { openInBrowser } from '@/device/linkOpener/linkOpener';

import { LinkingConfiguration } from './LinkingConfiguration';

jest.mock('@/device/buildSettings/buildSettings', () => {
  const { defaultBuildSettings } = jest.requireActual('@/device/buildSettings/defaults');
  return { buildSettings: { ...defaultBuildSettings, webDomain: 'b.example' } };
});
jest.mock('@/api/fetchRequest');
jest.mock('@/device/incomingLinks/incomingLinks');
jest.mock('@/device/linkOpener/linkOpener', () => ({ openInBrowser: jest.fn(async () => {}) }));
jest.mock('@/config/crashReporting/crashReporting', () => ({
  addBreadcrumb: jest.fn(),
  captureException: jest.fn(),
}));

const tracking = 'https://email.b.example/click?upn=secret';

const launchWith = (url: string, resolvedUrl?: string) => {
  jest.mocked(getLaunchLink).mockResolvedValue(url);
  jest.mocked(fetchRequest).mockResolvedValue({ url: resolvedUrl });
  return LinkingConfiguration.getInitialURL();
};

// Clears the recorded calls only; the implementations given to the mocks stay.
beforeEach(() => jest.clearAllMocks());

test.each([
  ['an address without a screen', 'https://acme.b.example/about', undefined],
  ['a page whose query names one', 'https://acme.b.example/login?next=/c/news', undefined],
  ['a page whose name begins like one', 'https://acme.b.example/joinery', undefined],
  ['a tracking link to another site', tracking, 'https://elsewhere.example/c/news'],
  ['a tracking link to a room without a message', tracking, 'https://acme.b.example/messages/R1'],
])('%s opens in the browser, and not again when it is handed back', async (_name, url, target) => {
  jest.useFakeTimers();
  expect(await launchWith(url, target)).toBeNull();
  await launchWith(url, target);
  // Two launches, one opening: the target behind a tracking link if there is one, otherwise the
  // address itself.
  expect(jest.mocked(openInBrowser).mock.calls).toEqual([[target ?? url]]);

  // The member has come back and taps the link again.
  jest.advanceTimersByTime(2000);
  await launchWith(url, target);
  expect(openInBrowser).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test.each([
  ['fails', async () => Promise.reject(new Error('No answer'))],
  ['never answers', () => new Promise<never>(() => {})],
])('a tracking link opens as it is when the server %s', async (answer, resolve) => {
  jest.useFakeTimers();
  // The length of the case's name makes the addresses differ, ending in &5 and &13, so the second
  // case can't pass for a repeat of the first.
  const url = `${tracking}&${answer.length}`;
  jest.mocked(fetchRequest).mockImplementationOnce(resolve);
  jest.mocked(getLaunchLink).mockResolvedValue(url);
  const launch = LinkingConfiguration.getInitialURL();
  // The launch isn't awaited before this, or the server that never answers would block the test.
  // 5000 ms lies beyond the limit of 4000, and the async variant lets promises settle along the
  // way, as the limit starts only after the launch link is read.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await launch).toBeNull();
  expect(openInBrowser).toHaveBeenCalledWith(url);
  jest.useRealTimers();
});

test.each(['http://localhost:8081/', 'exp://192.168.0.2:8081', 'http://192.168.0.2:8081/x'])(
  'the development tools are left alone: %s',
  async (url) => {
    expect(await launchWith(url)).toBeNull();
    expect(openInBrowser).not.toHaveBeenCalled();
  },
);

test('a tracking link opens what is behind it, and no token reaches the reports', async () => {
  const invitation = 'https://acme.b.example/join?invitation_token=T';
  expect(await launchWith(tracking, invitation)).toBe(invitation);
  const reports = JSON.stringify(jest.mocked(addBreadcrumb).mock.calls);
  // The name of the parameter stays readable and its value becomes an ellipsis.
  expect(reports).toContain('email.b.example/click?upn=…');
  expect(reports).not.toMatch(/secret|token=T/);
});
