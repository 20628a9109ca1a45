import type { BuildSettings } from './types';

/** The platform's own app; hosts and keys stay empty until a build names them. */
export const defaultBuildSettings: BuildSettings = {
  applicationId: 'com.kovalo.mobile',
  platformApplicationId: 'com.kovalo.mobile',
  developmentApplicationId: 'com.kovalo.mobile.dev',
  platformOrigin: 'https://app.kovalo.example',
  qaPlatformOrigin: 'https://app.qa.kovalo.example',
  webDomain: 'kovalo.example',
  loginHost: 'login.kovalo.example',
  gifServiceOrigin: '',
  gifServiceApiKey: '',
  analyticsApiKey: '',
  crashReportingUrl: '',
  updateConsoleUrl: '',
  appName: 'Kovalo',
  slug: 'kovalo',
  scheme: 'kovalo',
  communityRequestHostDomain: '',
  deeplinkBaseDomain: '',
  subdomain: '',
  customSignupUrl: '',
  termsOfServiceUrl: '',
  canRegister: false,
  androidPurchasesApiKey: '',
  iosPurchasesApiKey: '',
  supportEmail: '',
};
