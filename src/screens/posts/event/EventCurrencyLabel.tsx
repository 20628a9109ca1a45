/*
 * Shows a ticket icon and, beside it, the price, the currency code and, if asked for, a mark that
 * the ticket is bought.
 */
import { StyleSheet, View } from 'react-native';

import { TicketIcon } from '@/components/icons/TicketIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { EventPaywall } from '@/data/posts/records';
import { formatMoney } from '@/i18n/money';
import { asText } from '@/utils/asText';

type EventCurrencyLabelProps = {
  paywallAttributes: EventPaywall;
  hasToShowPurchasedLabel: boolean;
  /**
   * Switches the type of the text and the colour it shares with the icon.
   */
  isOnEventDetails: boolean;
  gapBetweenIconAndText?: number;
  paddingLeft?: number;
};

/** What a ticket costs. */
export function EventCurrencyLabel({
  paywallAttributes: { amount, currency_code },
  hasToShowPurchasedLabel,
  isOnEventDetails,
  gapBetweenIconAndText = 8,
  paddingLeft = 0,
}: EventCurrencyLabelProps) {
  const { labels } = useTheme();
  const color = isOnEventDetails ? labels.primary : labels.tertiary;
  // Parts that are empty or false drop out before the join, so no stray space is left. For the
  // code 'usd' the text ends in 'USD • Purchased' when the label is asked for, and in 'USD'
  // otherwise.
  const price = [
    formatMoney(amount, currency_code),
    asText(currency_code).toUpperCase(),
    hasToShowPurchasedLabel && '• Purchased',
  ];
  return (
    <View style={[styles.row, { gap: gapBetweenIconAndText }]}>
      <View style={{ paddingLeft }}>
        <TicketIcon size={16} color={color} />
      </View>
      <Display
        type={isOnEventDetails ? 'subhead-semibold' : 'footnote-medium'}
        color={color}
        textAlign="left"
      >
        {price.filter(Boolean).join(' ')}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
});
