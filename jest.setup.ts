import { configure } from '@testing-library/react-native';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
// Loading the real client takes seconds and leaves a timer open.
jest.mock('@/device/crashReporter/crashReporter', () => ({ crashReporter: {} }));
// The video library wants its native half as soon as it loads.
jest.mock('@/device/videoThumbnail/videoThumbnail', () => ({ getVideoThumbnail: jest.fn() }));
jest.mock('@/device/systemBars/systemBars', () => ({
  setRootBackgroundColor: async () => {},
  setNavigationBarButtons: () => {},
}));
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: () => ({ remove: () => {} }),
}));
// What a test waits for comes late on a busy machine.
configure({ asyncUtilTimeout: 10_000 });
