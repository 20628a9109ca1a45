import http from 'node:http';

/** What native modules answer. Everything else that the app asks or tells them is ignored. */
type Answers = Record<string, Record<string, unknown>>;

type Entry = [key: string, value: string];

const SCREEN = { width: 1080, height: 2160, scale: 2.75, fontScale: 1, densityDpi: 440 };

/** React Native's own modules, and those of libraries that are built the same way. */
export function createModules(
  report: (error: Error) => void,
  getLink: () => string | undefined,
): Answers {
  const stored = new Map<string, string>();
  return {
    PlatformConstants: { getConstants: () => ({ Version: 36 }) },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: SCREEN, screenPhysicalPixels: SCREEN },
        isEdgeToEdge: true,
      }),
    },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    IntentAndroid: { getInitialURL: async () => getLink() ?? null },
    KeyboardController: { viewPositionInWindow: async () => ({ x: 0, y: 0 }) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: { linkRootNode: () => ({}), getBoundingClientRect: () => [0, 0, 393, 785] },
    ExceptionsManager: {
      reportException: ({ message }: { message: string }) => report(new Error(message)),
    },
    PlatformLocalStorage: {
      multiGet: (keys: string[], tell: (error: null, entries: [string, string | null][]) => void) =>
        tell(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      multiSet(entries: Entry[], tell: (error: null) => void) {
        for (const [key, value] of entries) stored.set(key, value);
        tell(null);
      },
    },
  };
}

export function createExpoModules(origin: string, secrets: Record<string, unknown>): Answers {
  const buildSettings = { platformOrigin: origin, webDomain: new URL(origin).host };
  return {
    ExponentConstants: { manifest: JSON.stringify({ extra: { buildSettings } }) },
    ExpoUpdates: { manifestString: undefined },
    ExpoApplication: { applicationId: 'com.kovalo.mobile' },
    ExpoLocalization: {
      getLocales: () => [{ languageCode: 'en', languageTag: 'en-US' }],
      getCalendars: () => [{ timeZone: 'UTC' }],
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) =>
        key in secrets ? JSON.stringify(secrets[key]) : null,
      deleteValueWithKeyAsync: async (key: string) => void delete secrets[key],
    },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true }) },
    ExpoDevice: { isDevice: true },
    ExpoAudio: { getRecordingPermissionsAsync: async () => ({ granted: true }) },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => ({ granted: true }) },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'token' },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoFetchModule: { NativeRequest, NativeResponse },
  };
}

class NativeResponse {
  status = 0;
  body = '';
  _rawHeaders: Entry[] = [];
  addListener() {}
  text = async () => this.body;
}

class NativeRequest {
  constructor(private readonly response: NativeResponse) {}
  cancel() {}

  start(
    address: string,
    { method, headers }: { method: string; headers: Entry[] },
    body: Uint8Array | null,
  ) {
    // Node doesn't find "any.localhost" everywhere, so only the header names the test's world.
    const { host, port, pathname, search } = new URL(address);
    const options = {
      method,
      port,
      path: pathname + search,
      headers: { ...Object.fromEntries(headers), host, 'content-length': body?.length ?? 0 },
    };
    return new Promise<void>((resolve, reject) => {
      const request = http.request(options, (answer) => {
        this.response.status = answer.statusCode ?? 0;
        answer.setEncoding('utf8');
        answer.on('data', (text: string) => (this.response.body += text));
        answer.on('end', resolve);
      });
      request.on('error', reject);
      request.end(body);
    });
  }
}
