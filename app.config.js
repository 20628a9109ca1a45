// Plain JavaScript: Expo's command reads this file itself and does not know TypeScript 7.

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: process.env.EXPO_PUBLIC_APP_NAME ?? 'Kovalo',
  slug: 'kovalo-mobile',
  version: '3.63.0',
  scheme: process.env.EXPO_PUBLIC_SCHEME ?? 'kovalo',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  android: { package: process.env.KOVALO_APPLICATION_ID ?? 'com.kovalo.mobile' },
  runtimeVersion: { policy: 'appVersion' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins: ['expo-font', 'expo-secure-store', 'expo-localization'],
};
