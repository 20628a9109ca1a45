/*
 * Checks the wording of paywall prices: formatted amounts, headline price, payment interval,
 * scenario line and the price taken from the store. Amounts go in as whole numbers of the
 * currency's smallest unit, and the expected texts show how many decimals each currency gets. The
 * cases share four sample currencies and the `withPrice` builder, and the last test runs
 * mapPaywallsToOfferings before it asks for prices.
 */
import type { Paywall, PaywallCurrency, PaywallPrice } from '@/data/spaces/lockScreenRecords';
import { getDeviceLanguage } from '@/device/language/language';
import type { StoreOfferings } from '@/device/purchases/types';

import { formatPaywallCurrencyAmount } from './formatPaywallCurrencyAmount';
import { mapPaywallsToOfferings } from './mapPaywallsToOfferings';
import { getIntervalText, getPaywallPrice, getScenarioText } from './priceTexts';

// Jest lifts this call above the imports, so the price modules get the mock and the texts don't
// depend on the machine's language.
jest.mock('@/device/language/language', () => ({ getDeviceLanguage: jest.fn(() => 'en') }));

/**
 * The lower-case code checks that texts show it in capitals. With no smallest_unit there are two
 * decimals, so 1250 reads 12.50.
 */
const dollars: PaywallCurrency = { code: 'usd', symbol: '$' };
const yen: PaywallCurrency = { code: 'JPY', symbol: '¥', smallest_unit: 'zero_decimal' };
const dinars: PaywallCurrency = { code: 'KWD', symbol: 'KD', smallest_unit: 'three_decimals' };
const shekels: PaywallCurrency = { code: 'ILS', symbol: '₪', direction: 'rtl' };

/**
 * Intl may put a no-break space between code and number; `\s` matches it too, so the expected
 * texts can use an ordinary space.
 */
const plain = (text?: string) => text?.replace(/\s/g, ' ');

// Whole amounts lose their decimals: 1000 reads $10, not $10.00. In Portuguese the separators
// swap, so 100_000 cents become $1.000.
test.each([
  [dollars, 1250, 'en', '$12.50 USD'],
  [dollars, 1000, 'en', '$10 USD'],
  [dollars, 1250, 'pt', '$12,50 USD'],
  [dollars, 100_000, 'pt', '$1.000 USD'],
  [yen, 1500, 'en', '¥1,500 JPY'],
  [dinars, 1250, 'en', 'KD1.250 KWD'],
  [shekels, 1000, 'en', 'ILS 10₪'],
])('%j, %d in "%s" reads %s', (currency, amount, language, text) => {
  // Holds for a single call, after which the mock answers 'en' again.
  jest.mocked(getDeviceLanguage).mockReturnValueOnce(language);
  expect(formatPaywallCurrencyAmount(currency, amount)).toBe(text);
});

const withPrice = (price: Partial<PaywallPrice>, more?: Partial<Paywall>) =>
  ({ currency: dollars, web_paywall_price: price, ...more }) as Paywall;

// Intl.NumberFormat throws on a code that isn't three letters long, such as points; that row
// expects symbol, amount and code instead.
test.each([
  [dollars, 1000, '$10'],
  [dollars, 1050, '$10.50'],
  [yen, 1500, '¥1,500'],
  [dinars, 1250, 'KWD 1.250'],
  [{ ...dollars, code: 'points' }, 1050, '$10.50 POINTS'],
])('the headline of %j, %d is %s', (currency, amount, text) => {
  expect(plain(getPaywallPrice(withPrice({ amount }, { currency }), false))).toBe(text);
});

// A missing interval counts as a single charge, an unknown one is shown as it stands, and
// installments have no interval text.
test.each([
  [{ interval: 'Monthly' }, '/ Monthly'],
  [{ interval: 'Lifetime' }, '/ One-time charge'],
  [{ interval: 'onetime' }, '/ One-time charge'],
  [{}, '/ One-time charge'],
  [{ interval: 'Fortnightly' }, '/ Fortnightly'],
  [{ interval: 'Monthly', price_type: 'installments' }, undefined],
])('%j is paid "%s"', (price, text) => {
  expect(getIntervalText(price as PaywallPrice)).toBe(text);
});

// A plain value gives an empty string, while a missing scenario, or a trial paid once, gives
// undefined. The unknown scenario with installments falls back on `amount`: 900 becomes 2 x $9.
test.each([
  [
    { scenario: 'trial_then_value', trial_days: 7, amount: 2500 },
    '7-day trial • then $25 USD monthly',
  ],
  [
    {
      scenario: 'upfront_then_value',
      price_type: 'installments',
      upfront_payment_amount: 5000,
      installments_count: 3,
      installment_amount: 2000,
    },
    '$50 USD today • then 3 x $20 USD monthly',
  ],
  [
    { scenario: 'brand_new', price_type: 'installments', installments_count: 2, amount: 900 },
    '2 x $9 USD monthly',
  ],
  [{ scenario: 'value', amount: 2500 }, ''],
  [{ scenario: 'trial_then_value', price_type: 'onetime' }, undefined],
  [{ amount: 2500 }, undefined],
])('the scenario %j reads "%s"', (price, text) => {
  expect(getScenarioText(withPrice(price as PaywallPrice), price as PaywallPrice)).toBe(text);
});

test('a plan costs what the store says only where the store sells it', () => {
  // The offering is found under mobile_processor_id, and the package in it by processor_id.
  const monthly = { identifier: 'monthly', product: { priceString: 'R$ 9,90' } };
  const offerings = { studio: { availablePackages: [monthly] } } as unknown as StoreOfferings;
  const inStore = (processor_id: string, mobile_processor_id = 'studio') =>
    withPrice(
      { amount: 1000 },
      { mobile_processor_id, mobile_paywall_price: { price_type: '', processor_id } },
    );
  const [sold, withdrawn, unmatched, webOnly] = mapPaywallsToOfferings(
    [
      inStore('monthly'),
      inStore('weekly'),
      inStore('monthly', 'other'),
      withPrice({ amount: 1000 }, { mobile_processor_id: 'studio' }),
    ],
    offerings,
  );
  // A plan missing from its offering gets no price at all, rather than the web price of $10.
  expect(getPaywallPrice(sold!, true)).toBe('R$9,90');
  expect(getPaywallPrice(withdrawn!, true)).toBeUndefined();
  expect([unmatched?.offering, webOnly?.offering]).toEqual([undefined, undefined]);
});
