import { buildSettings } from '@/device/buildSettings/buildSettings';

/** Matches the web addresses of the platform's communities: the web domain and its sub-domains. */
const communityAddress = (rest: string) => {
  const domain = buildSettings.webDomain.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return new RegExp(`^https?://(?:([^/?#@]+)\\.)?${domain}${rest}`, 'i');
};

/** The build's configuration, as screens and link functions read it. */
export const appConfig = {
  communityRequestHostDomain: buildSettings.communityRequestHostDomain,
  appName: buildSettings.appName,
  slug: buildSettings.slug,
  scheme: buildSettings.scheme,
  domainRegex: communityAddress('(?=[/?#]|$)'),
  communitySlugRegex: communityAddress('(?=[/?#]|$)'),
  spaceSlugRegex: communityAddress('/c/([^/?#]+)'),
  sentryDSNUrl: buildSettings.crashReportingUrl,
  termsOfServiceUrl: buildSettings.termsOfServiceUrl,
  privacyPolicyUrl: '',
  deeplinkBaseDomain: buildSettings.deeplinkBaseDomain,
  canRegister: buildSettings.canRegister,
  subdomain: buildSettings.subdomain,
  customSignupUrl: buildSettings.customSignupUrl,
  iosRevenueCatApiKey: buildSettings.iosPurchasesApiKey,
  androidRevenueCatApiKey: buildSettings.androidPurchasesApiKey,
  support_email: buildSettings.supportEmail || undefined,
} as const;
