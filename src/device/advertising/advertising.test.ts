import { buildSettings } from '../buildSettings/buildSettings';
import { switchAdvertising } from './advertising';

jest.mock('react-native-fbsdk-next', () => {
  const calls: string[] = [];
  const Settings = new Proxy(
    {},
    {
      get:
        (_, name) =>
        (...args: []) =>
          calls.push([name, ...args].join(' ')),
    },
  );
  return { Settings, calls };
});

const { calls } = jest.requireMock<{ calls: string[] }>('react-native-fbsdk-next');

const account = { metaAppId: '12', metaClientToken: 'ab' };

test.each([
  [
    'on',
    account,
    { isOn: true, mayTrack: true },
    ['initializeSDK', 'setAutoLogAppEventsEnabled true', 'setAdvertiserIDCollectionEnabled true'],
  ],
  [
    'on, but the member refuses',
    account,
    { isOn: true, mayTrack: false },
    ['initializeSDK', 'setAutoLogAppEventsEnabled true', 'setAdvertiserIDCollectionEnabled false'],
  ],
  [
    'off again',
    account,
    { isOn: false, mayTrack: true },
    ['setAutoLogAppEventsEnabled false', 'setAdvertiserIDCollectionEnabled false'],
  ],
  [
    'on, without an account',
    { metaAppId: '12', metaClientToken: '' },
    { isOn: true, mayTrack: true },
    [],
  ],
])('advertising is switched %s', async (_, settings, choice, expected) => {
  Object.assign(buildSettings, settings);
  calls.length = 0;
  await switchAdvertising(choice);
  expect(calls).toEqual(expected);
});
