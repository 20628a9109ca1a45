// The little that the app uses of both, so that types hold before the packages are installed.

declare module 'expo-tracking-transparency' {
  export function requestTrackingPermissionsAsync(): Promise<{ granted: boolean }>;
}

declare module 'react-native-fbsdk-next' {
  export const Settings: {
    initializeSDK(): void;
    setAutoLogAppEventsEnabled(isEnabled: boolean): void;
    setAdvertiserIDCollectionEnabled(isEnabled: boolean): void;
  };
}
