/**
 * What one build of the app is given from outside: hosts, keys and the values of a branded build,
 * each with its variable. On a phone they are written into the build (`extra` of app.config.js); in
 * a browser the page that serves the app brings them, so one bundle serves every configuration.
 */
export type BuildSettings = {
  /** `KOVALO_APPLICATION_ID`: the installed app's id; decides whether it is a branded build. */
  applicationId: string;
  /** `KOVALO_PLATFORM_APPLICATION_ID`: the id of the platform's own app, */
  platformApplicationId: string;
  /** `KOVALO_BETA_APPLICATION_ID`: that of its beta, */
  betaApplicationId: string;
  /** `KOVALO_DEVELOPMENT_APPLICATION_ID`: and that of the development client. */
  developmentApplicationId: string;
  /** `KOVALO_PLATFORM_ORIGIN`: the platform, such as "https://app.kovalo.example". */
  platformOrigin: string;
  /** `KOVALO_QA_PLATFORM_ORIGIN`: the test servers, for the update channel "qa". */
  qaPlatformOrigin: string;
  /** `KOVALO_WEB_DOMAIN`: domain under which the platform's communities live, without scheme. */
  webDomain: string;
  /** `KOVALO_LOGIN_HOST`: host of the login site, with its terms and privacy pages. */
  loginHost: string;
  /** `KOVALO_GIF_SERVICE_ORIGIN`: web origin of the service that finds GIFs, */
  gifServiceOrigin: string;
  /** `KOVALO_GIF_SERVICE_API_KEY`: and its key. */
  gifServiceApiKey: string;
  /** `KOVALO_ANALYTICS_API_KEY`: key for the platform's analytics. */
  analyticsApiKey: string;
  /** `KOVALO_CRASH_REPORTING_URL`: where crash reports go; none are sent without it. */
  crashReportingUrl: string;
  /** `KOVALO_UPDATE_CONSOLE_URL`: web page of the update service, to which crash reports link. */
  updateConsoleUrl: string;
  /** `KOVALO_APP_NAME`: the app's name. */
  appName: string;
  /** `KOVALO_SLUG`: slug of a branded build's community. */
  slug: string;
  /** `KOVALO_SCHEME`: scheme of the links that open the app, "kovalo" unless told otherwise. */
  scheme: string;
  /** `KOVALO_COMMUNITY_REQUEST_HOST_DOMAIN`: host of a branded build's community. */
  communityRequestHostDomain: string;
  /** `KOVALO_SUBDOMAIN`: that host's first label, unless it has a domain to itself. */
  subdomain: string;
  /** `KOVALO_DEEPLINK_BASE_DOMAIN`: domain whose links open the app, if not the web domain. */
  deeplinkBaseDomain: string;
  /** `KOVALO_CUSTOM_SIGNUP_URL`: where one signs up, if not at the platform's page. */
  customSignupUrl: string;
  /** `KOVALO_TERMS_OF_SERVICE_URL`: the terms of a branded build. */
  termsOfServiceUrl: string;
  /** `KOVALO_CAN_REGISTER`: "true" when one can sign up in a branded build. */
  canRegister: boolean;
  /** `KOVALO_ANDROID_PURCHASES_API_KEY`: key for purchases in the store, */
  androidPurchasesApiKey: string;
  /** `KOVALO_IOS_PURCHASES_API_KEY`: and the same for iOS. */
  iosPurchasesApiKey: string;
  /** `KOVALO_SUPPORT_EMAIL`: who answers members, if not "support@" the web domain. */
  supportEmail: string;
  /** `KOVALO_META_APP_ID`: the account for the advertising of a branded build, */
  metaAppId: string;
  /** `KOVALO_META_CLIENT_TOKEN`: and its token; without both the SDK isn't part of the build. */
  metaClientToken: string;
};
