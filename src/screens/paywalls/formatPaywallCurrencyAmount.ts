import type { PaywallCurrency } from '@/data/spaces/lockScreenRecords';
import { getDeviceLanguage } from '@/device/language/language';

const fractionDigits = { decimal: 2, zero_decimal: 0, three_decimals: 3 };

export const getFractionDigits = ({ smallest_unit }: PaywallCurrency) =>
  fractionDigits[smallest_unit ?? 'decimal'] ?? fractionDigits.decimal;

/** An amount as the server sends it, in the currency itself: 1250 cents are 12.5 dollars. */
export const toMajorUnit = (currency: PaywallCurrency, amount: number) =>
  amount / 10 ** getFractionDigits(currency);

type Options = {
  /** The amount counts the currency's smallest unit. */
  amountInCents?: boolean;
  includeCurrencyCode?: boolean;
  includeCurrencySymbol?: boolean;
  /** Also whole amounts show their fraction. */
  forceMaxFractionDigits?: boolean;
};

/** An amount with symbol and code, as in "$12.50 USD". */
export function formatPaywallCurrencyAmount(
  currency: PaywallCurrency,
  amount: number,
  {
    amountInCents = true,
    includeCurrencyCode = true,
    includeCurrencySymbol = true,
    forceMaxFractionDigits = false,
  }: Options = {},
) {
  const value = amountInCents ? toMajorUnit(currency, amount) : amount;
  const hasFraction = forceMaxFractionDigits || !Number.isInteger(value);
  const digits = hasFraction ? getFractionDigits(currency) : 0;
  const number = new Intl.NumberFormat(getDeviceLanguage(), {
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  }).format(value);

  const code = includeCurrencyCode ? (currency.code ?? '').toUpperCase() : '';
  const symbol = includeCurrencySymbol ? (currency.symbol ?? '') : '';
  return currency.direction === 'rtl'
    ? `${code} ${number}${symbol}`.trim()
    : `${symbol}${number} ${code}`.trim();
}
