// Plain JavaScript: Expo's command reads this file itself and does not know TypeScript 7.

const { relative } = require('node:path');

/** The settings that a build may be given, as `BuildSettings` in src/device names them. */
const settingNames = [
  'applicationId',
  'platformApplicationId',
  'betaApplicationId',
  'developmentApplicationId',
  'platformOrigin',
  'qaPlatformOrigin',
  'webDomain',
  'loginHost',
  'gifServiceOrigin',
  'gifServiceApiKey',
  'analyticsApiKey',
  'crashReportingUrl',
  'updateConsoleUrl',
  'appName',
  'slug',
  'scheme',
  'communityRequestHostDomain',
  'deeplinkBaseDomain',
  'subdomain',
  'customSignupUrl',
  'termsOfServiceUrl',
  'canRegister',
  'androidPurchasesApiKey',
  'iosPurchasesApiKey',
  'supportEmail',
  'metaAppId',
  'metaClientToken',
];

/** `platformOrigin` comes from KOVALO_PLATFORM_ORIGIN, and so on; what is not given keeps its default. */
const buildSettings = Object.fromEntries(
  settingNames.flatMap((name) => {
    const variable = `KOVALO_${name.replace(/[A-Z]/g, '_$&').toUpperCase()}`;
    const value = process.env[variable];
    if (value === undefined) return [];
    return [[name, name === 'canRegister' ? value === 'true' : value]];
  }),
);

const {
  KOVALO_GOOGLE_SERVICES_FILE: googleServicesFile,
  KOVALO_UPDATE_URL: updateUrl,
  KOVALO_UPDATE_CHANNEL: updateChannel = 'production',
  KOVALO_UPDATE_CERTIFICATE_FILE: certificateFile,
  KOVALO_VERSION_CODE: versionCode = '1',
} = process.env;

const linkDomain = buildSettings.deeplinkBaseDomain || buildSettings.webDomain || 'kovalo.example';

/** Nothing is measured until the app starts it, see src/device/advertising. */
const advertising =
  buildSettings.metaAppId && buildSettings.metaClientToken
    ? [
        'expo-tracking-transparency',
        [
          'react-native-fbsdk-next',
          {
            appID: buildSettings.metaAppId,
            clientToken: buildSettings.metaClientToken,
            displayName: buildSettings.appName ?? 'Kovalo',
            isAutoInitEnabled: false,
            autoLogAppEventsEnabled: false,
            advertiserIDCollectionEnabled: false,
          },
        ],
      ]
    : [];

const fontFiles = [
  '400Regular',
  '400Regular_Italic',
  '500Medium',
  '500Medium_Italic',
  '700Bold',
  '700Bold_Italic',
].map((face) => `node_modules/@expo-google-fonts/roboto/${face}/Roboto_${face}.ttf`);

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: buildSettings.appName ?? 'Kovalo',
  slug: 'kovalo-mobile',
  scheme: buildSettings.scheme || 'kovalo',
  orientation: 'default',
  icon: './assets/icon.png',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  android: {
    package: buildSettings.applicationId ?? 'com.kovalo.mobile',
    versionCode: Number(versionCode),
    googleServicesFile,
    // The template asks to draw over other apps, which only its development tools do.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: { foregroundImage: './assets/icon.png', backgroundColor: '#506CF0' },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: `*.${linkDomain}` }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
  },
  runtimeVersion: { policy: 'appVersion' },
  updates: updateUrl
    ? {
        url: updateUrl,
        requestHeaders: { 'expo-channel-name': updateChannel },
        ...(certificateFile && {
          // Expo takes no absolute path.
          codeSigningCertificate: relative(__dirname, certificateFile),
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        }),
      }
    : undefined,
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  experiments: { reactCompiler: true },
  extra: { buildSettings },
  plugins: [
    // Fonts that lie in the package are there at once: the start has nothing to load.
    ['expo-font', { android: { fonts: fontFiles } }],
    'expo-secure-store',
    'expo-localization',
    [
      'expo-notifications',
      // What arrives while the app is closed the system shows by itself, with the icon in one colour.
      { icon: './assets/notification.png', color: '#506CF0', defaultChannel: 'default' },
    ],
    'expo-audio',
    'expo-calendar',
    ['expo-video', { supportsPictureInPicture: true, supportsBackgroundPlayback: true }],
    ['expo-navigation-bar', { enforceContrast: false }],
    [
      'expo-splash-screen',
      {
        image: './assets/icon.png',
        imageWidth: 96,
        backgroundColor: '#FFFFFF',
        dark: { backgroundColor: '#000000' },
      },
    ],
    './scripts/plugins/withReleaseKey',
    './scripts/plugins/withMediaCapture',
    './scripts/plugins/withFilmControls',
    './scripts/plugins/withSoundControls',
    './scripts/plugins/withLinksOnce',
    './scripts/plugins/withRequestClient',
    './scripts/plugins/withoutRestart',
    './scripts/plugins/withLiveMicrophone',
    ...advertising,
  ],
};
