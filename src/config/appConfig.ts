import { buildSettings } from '@/device/buildSettings/buildSettings';

const {
  communityRequestHostDomain,
  webDomain,
  crashReportingUrl,
  iosPurchasesApiKey,
  androidPurchasesApiKey,
  supportEmail,
  ...settings
} = buildSettings;

/** Pattern of the hosts whose pages belong to this build, as text. */
const hostPattern = (communityRequestHostDomain || webDomain).replace(/[^\w-]/g, '\\$&');

/** The build's configuration, as screens and link functions read it. */
export const appConfig = {
  communityRequestHostDomain,
  appName: settings.appName,
  slug: settings.slug,
  scheme: settings.scheme,
  domainRegex: hostPattern,
  communitySlugRegex: `^https?://([^/.]+)\\.${hostPattern}`,
  spaceSlugRegex: `${hostPattern}/c/([^/?#]+)`,
  sentryDSNUrl: crashReportingUrl,
  termsOfServiceUrl: settings.termsOfServiceUrl,
  privacyPolicyUrl: '',
  deeplinkBaseDomain: settings.deeplinkBaseDomain,
  canRegister: settings.canRegister,
  subdomain: settings.subdomain,
  customSignupUrl: settings.customSignupUrl,
  iosRevenueCatApiKey: iosPurchasesApiKey,
  androidRevenueCatApiKey: androidPurchasesApiKey,
  support_email: supportEmail || undefined,
};
