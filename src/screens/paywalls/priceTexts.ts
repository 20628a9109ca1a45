import type { Paywall, PaywallCurrency, PaywallPrice } from '@/data/spaces/lockScreenRecords';
import type { StorePackage } from '@/device/purchases/types';
import { t } from '@/i18n/translate';

import {
  formatPaywallCurrencyAmount,
  getFractionDigits,
  toMajorUnit,
} from './formatPaywallCurrencyAmount';
import type { OfferedPaywall } from './mapPaywallsToOfferings';
import { INSTALLMENT_SCENARIOS, SUBSCRIPTIONS_SCENARIOS } from './priceScenarios';

export const getStorePackage = ({ offering, mobile_paywall_price: price }: OfferedPaywall) =>
  offering?.availablePackages?.find(({ identifier }) => identifier === price?.processor_id);

/** Stores set blanks between symbol and number, at which the line would break. */
export const getStorePrice = ({ product }: StorePackage) => product.priceString.replace(/\s/g, '');

/** The headline of a card; undefined for a package that the store no longer sells. */
export function getPaywallPrice(paywall: OfferedPaywall, isSoldInStore: boolean) {
  if (isSoldInStore && paywall.offering) {
    const storePackage = getStorePackage(paywall);
    return storePackage && getStorePrice(storePackage);
  }
  const { currency, web_paywall_price: price } = paywall;
  return formatHeadline(currency, price.amount ?? 0);
}

function formatHeadline(currency: PaywallCurrency, amount: number) {
  const value = toMajorUnit(currency, amount);
  try {
    return new Intl.NumberFormat(undefined, {
      style: 'currency',
      currency: currency.code,
      minimumFractionDigits: Number.isInteger(value) ? 0 : getFractionDigits(currency),
      maximumFractionDigits: 8,
    }).format(value);
  } catch {
    // Not every code of a community is one that the device takes for a currency.
    return formatPaywallCurrencyAmount(currency, amount);
  }
}

/** How often the price is paid; undefined for instalments, which the scenario tells. */
export function getIntervalText({ interval, price_type }: PaywallPrice) {
  if (price_type === 'installments') return undefined;
  if (!interval || interval === 'Lifetime' || interval === 'onetime') {
    return `/ ${t('lockscreen.paywalls.lifetime')}`;
  }
  // One that this release doesn't know is told in the server's word.
  const key = `lockscreen.paywalls.${String(interval).toLowerCase()}`;
  return `/ ${t(key, undefined, String(interval))}`;
}

/** What is paid today and what later; `price` is the one that the card describes. */
export function getScenarioText(
  { currency, web_paywall_price: webPrice }: Paywall,
  { scenario, trial_days }: PaywallPrice,
) {
  if (!scenario || webPrice.price_type === 'onetime') return undefined;
  const scenarios =
    webPrice.price_type === 'installments' ? INSTALLMENT_SCENARIOS : SUBSCRIPTIONS_SCENARIOS;
  const steps = Object.hasOwn(scenarios, scenario) ? scenarios[scenario] : scenarios.value;

  const { amount = 0, installment_amount, upfront_payment_amount, installments_count } = webPrice;
  const format = (value: number) => formatPaywallCurrencyAmount(currency, value);
  const values = {
    upfront_payment_amount: format(upfront_payment_amount ?? 0),
    count: installments_count ?? 0,
    installment_amount: format(installment_amount ?? amount),
    free_trial_days: trial_days ?? 0,
    recurring_payment_amount: format(amount),
  };
  return Object.values(steps)
    .filter((name) => name !== null)
    .map((name) => t(`lockscreen.paywalls.price_scenarios.${name}`, values))
    .join(' • ');
}
