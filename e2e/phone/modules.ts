/*
 * Builds the objects that answer the phone script's native calls, keyed by module name: one set
 * for React Native, one for Expo. What the app stores lives in memory, and a new set starts
 * without it. Requests really go out, through Node's `http`; their outcome comes back as events
 * through `tell`, while the body waits in a map until the app asks for it by its blob's id.
 */
import http from 'node:http';

/** What native modules answer. Everything else that the app asks or tells them is ignored. */
type Answers = Record<string, Record<string, unknown>>;

/** Hands an event to the app. */
type Tell = (event: string, given: unknown[]) => void;

type Entry = [key: string, value: string];

/**
 * In physical pixels. Divided by the scale of 2.75 they give about 393 by 785, the rectangle that
 * `getBoundingClientRect` answers below, so keep the two in step. The density fits too: 440 / 160
 * = 2.75.
 */
const SCREEN = { width: 1080, height: 2160, scale: 2.75, fontScale: 1, densityDpi: 440 };

/** React Native's own modules, and those of libraries that are built the same way. */
export function createModules(
  report: (error: Error) => void,
  getLink: () => string | undefined,
  tell: Tell,
): Answers {
  const stored = new Map<string, string>();
  return {
    ...createNetwork(tell),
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
      // Errors that the app catches and reports itself end up in the same list as those thrown in
      // timers.
      reportException: ({ message }: { message: string }) => report(new Error(message)),
    },
    PlatformLocalStorage: {
      // This `tell` is the caller's callback and hides the outer one. Each key gets an entry, in
      // the order asked, with null for a key that was never stored.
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
  // `host` keeps a port that the origin names, which `hostname` would drop.
  const buildSettings = { platformOrigin: origin, webDomain: new URL(origin).host };
  return {
    ExponentConstants: { manifest: JSON.stringify({ extra: { buildSettings } }) },
    ExpoUpdates: { manifestString: undefined },
    ExpoApplication: { applicationId: 'com.kovalo.mobile', nativeApplicationVersion: '1.0' },
    ExpoLocalization: {
      getLocales: () => [{ languageCode: 'en', languageTag: 'en-US' }],
      getCalendars: () => [{ timeZone: 'UTC' }],
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoSecureStore: {
      // Values leave as JSON, so a token comes with quotes around it; a key that is absent gives
      // null.
      getValueWithKeyAsync: async (key: string) =>
        key in secrets ? JSON.stringify(secrets[key]) : null,
      // Deletes from the caller's own object, so a later read of the key gives null.
      deleteValueWithKeyAsync: async (key: string) => void delete secrets[key],
    },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true }) },
    ExpoDevice: { isDevice: true },
    ExpoAudio: { getRecordingPermissionsAsync: async () => ({ granted: true }) },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => ({ granted: true }) },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'token' },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
  };
}

/** Sends the app's requests and keeps what is answered, which the app then reads as a text. */
function createNetwork(tell: Tell): Answers {
  const texts = new Map<string, string>();
  return {
    BlobModule: {},
    FileReaderModule: { readAsText: async ({ blobId }: { blobId: string }) => texts.get(blobId) },
    Networking: {
      sendRequest(
        method: string,
        address: string,
        id: number,
        headers: Entry[],
        { string: body = '' }: { string?: string },
      ) {
        // Node doesn't find "any.localhost" everywhere, so only the header names the test's world.
        const { host, port, pathname, search } = new URL(address);
        // Without a host here, Node connects to localhost. The last two headers override what the
        // app sent under those names, and the length counts bytes: "é" is one character but two
        // bytes.
        const options = {
          method,
          port,
          path: pathname + search,
          headers: {
            ...Object.fromEntries(headers),
            host,
            'content-length': Buffer.byteLength(body),
          },
        };
        const request = http.request(options, (answer) => {
          let text = '';
          // Lets a character whose bytes are split between two parts be decoded whole.
          answer.setEncoding('utf8');
          answer.on('data', (part: string) => (text += part));
          answer.on('end', () => {
            const blob = { blobId: String(id), offset: 0, size: text.length };
            // Stored before any event goes out, because the app may ask for the text as soon as it
            // hears of the blob. The key is a string, as in the blob: request 5 is kept under '5'.
            texts.set(blob.blobId, text);
            tell('didReceiveNetworkResponse', [id, answer.statusCode, answer.headers, address]);
            tell('didReceiveNetworkData', [id, blob]);
            tell('didCompleteNetworkResponse', [id]);
          });
        });
        // A request that fails gets no response event, only the completion with a message as its
        // second value, which marks it as an error.
        request.on('error', ({ message }) => tell('didCompleteNetworkResponse', [id, message]));
        request.end(body);
      },
    },
  };
}
