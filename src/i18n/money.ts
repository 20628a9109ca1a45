/** "$25.00" for 2500 US cents, "¥500" for 500 yen: the amount counts the currency's smallest unit. */
export function formatMoney(amount: number, currencyCode = 'USD'): string {
  const format = getFormat(currencyCode) ?? getFormat('USD');
  const digits = format?.resolvedOptions().maximumFractionDigits ?? 2;
  return format?.format(amount / 10 ** digits) ?? '';
}

/** Memoised: a phone takes milliseconds to create a format, and lists need one for every row. */
const formats = new Map<string, Intl.NumberFormat | undefined>();

/** Undefined for an invalid currency code. */
function getFormat(currency: string) {
  if (!formats.has(currency)) formats.set(currency, createFormat(currency));
  return formats.get(currency);
}

function createFormat(currency: string) {
  try {
    return new Intl.NumberFormat('en-US', { style: 'currency', currency });
  } catch {
    return undefined;
  }
}
