import type { CrashReporter } from '@/device/crashReporter/types';

const mockReporter: Record<string, jest.Mock> = {
  init: jest.fn(),
  setTag: jest.fn(),
  setExtra: jest.fn(),
};
const mockApplication = {
  applicationId: 'com.kovalo.mobile',
  versionName: '3.63.0',
  versionCode: '12',
};

jest.mock('@/device/crashReporter/crashReporter', () => ({ crashReporter: mockReporter }));
jest.mock('@/device/applicationInfo/applicationInfo', () => ({ applicationInfo: mockApplication }));
jest.mock('@/config/appConfig', () => ({
  appConfig: { sentryDSNUrl: 'https://key@reports.example/1' },
}));

const start = () => {
  jest.resetModules();
  const { initializeSentry } = require('./crashReporting');
  initializeSentry();
  initializeSentry();
  expect(mockReporter.init).toHaveBeenCalledTimes(1);
  return mockReporter.init!.mock.calls[0][0] as Parameters<CrashReporter['init']>[0];
};

afterEach(() => jest.clearAllMocks());

it('starts once, names the release and lets no report pass unseen', () => {
  const options = start();
  expect(options).toMatchObject({ release: 'com.kovalo.mobile@3.63.0+12', dist: '12' });

  const report = { message: 'Refused for ada@kovalo.example' };
  for (const filter of ['beforeSend', 'beforeSendTransaction', 'beforeBreadcrumb'] as const) {
    expect(JSON.stringify(options[filter]?.(report as never, {}))).not.toContain('ada@');
  }
});

it('names a release without a version code', () => {
  mockApplication.versionCode = '';
  expect(start()).toMatchObject({ release: 'com.kovalo.mobile@3.63.0', dist: undefined });
});
