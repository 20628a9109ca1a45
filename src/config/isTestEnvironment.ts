/** True only in a bundle made for automated runs on a device; shipped builds never set this. */
export function isTestEnvironment() {
  return process.env.EXPO_PUBLIC_TEST_ENVIRONMENT === 'true';
}
