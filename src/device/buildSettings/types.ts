/**
 * What one build of the app is given from outside: hosts, keys and the values of a branded build.
 * On a phone they are written into the build (`extra` of app.config.js); in a browser the page
 * that serves the app brings them, so one bundle serves every configuration.
 */
export type BuildSettings = {
  /** The installed app's application id; it decides whether the build is a branded one. */
  applicationId: string;
  /** The platform's own application id, that of its beta, and that of the development client. */
  platformApplicationId: string;
  betaApplicationId: string;
  developmentApplicationId: string;
  /** Web origin of the platform, scheme included: "https://app.kovalo.example". */
  platformOrigin: string;
  /** The same for the test servers that the update channel "qa" selects. */
  qaPlatformOrigin: string;
  /** Domain under which the platform's communities live, without scheme. */
  webDomain: string;
  /** Host of the login site, with its terms and privacy pages. */
  loginHost: string;
  gifServiceOrigin: string;
  gifServiceApiKey: string;
  analyticsApiKey: string;
  crashReportingUrl: string;
  updateConsoleUrl: string;
  appName: string;
  slug: string;
  scheme: string;
  communityRequestHostDomain: string;
  deeplinkBaseDomain: string;
  subdomain: string;
  customSignupUrl: string;
  termsOfServiceUrl: string;
  canRegister: boolean;
  androidPurchasesApiKey: string;
  iosPurchasesApiKey: string;
  supportEmail: string;
  /** The account for the advertising of a branded build; without both the SDK isn't part of it. */
  metaAppId: string;
  metaClientToken: string;
};
