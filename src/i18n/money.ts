/** "$25.00" for 2500 US cents, "¥500" for 500 yen: the amount counts the currency's smallest unit. */
export function formatMoney(amount: number, currencyCode = 'USD'): string {
  const format = getFormat(currencyCode) ?? getFormat('USD');
  const digits = format?.resolvedOptions().maximumFractionDigits ?? 2;
  return format?.format(amount / 10 ** digits) ?? '';
}

/** A phone takes milliseconds to make one, and lists ask for every row. */
const formats = new Map<string, Intl.NumberFormat | undefined>();

/** Nothing for a code that no currency can have. */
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
