/*
 * Draws one plan from top to bottom: banner, name, price with interval, payment steps, subtitle,
 * description and button. One flag for the plan decides whether store or web prices are shown, and
 * the price picked from it feeds both the interval and the payment steps. The card buys nothing
 * itself but hands the whole plan to onPress, so the caller chooses the way to pay.
 */
import { StyleSheet, useColorScheme, View } from 'react-native';

import { getTextColorBasedOnBackground } from '@/components/avatars/getTextColorBasedOnBackground';
import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { PaywallPrice } from '@/data/spaces/lockScreenRecords';
import { t } from '@/i18n/translate';

import { Card, Divider } from './Card';
import type { OfferedPaywall } from './mapPaywallsToOfferings';
import { getIntervalText, getPaywallPrice, getScenarioText } from './priceTexts';

type PaywallCardProps = {
  paywall: OfferedPaywall;
  /** The app store sells this plan, not the community's web site. */
  isIAPEnabled: boolean;
  /**
   * Turns the button of this card into its loading state; the list passes the same value to each
   * card, whichever plan is being bought.
   */
  isPurchasingPackage: boolean;
  onPress: (paywall: OfferedPaywall) => void;
};

/** One plan, with its price and the button that buys it. */
export function PaywallCard({
  paywall,
  isIAPEnabled,
  isPurchasingPackage,
  onPress,
}: PaywallCardProps) {
  const { labels } = useTheme();
  const { display_name, subtitle, description, paywall_highlighted: isHighlighted } = paywall;
  // A plan may have a mobile price and still be sold on the web, so the flag is asked first. The
  // web price also steps in where the mobile one is missing.
  const price = (isIAPEnabled && paywall.mobile_paywall_price) || paywall.web_paywall_price;
  // Undefined for instalments, whose payments are told by the steps below the price. Otherwise it
  // begins with a slash and is never empty.
  const interval = getIntervalText(price);

  // Subtitle and description are tested with a ternary, because an empty string left by && would
  // stand as bare text in a View, which React Native doesn't allow. The divider belongs to the
  // description and goes with it.
  return (
    <Card banner={isHighlighted && <FeaturedBanner />}>
      <Display color={labels.secondary} textAlign="left">
        {display_name}
      </Display>
      <View style={styles.price}>
        <Title color={labels.primary}>{getPaywallPrice(paywall, isIAPEnabled)}</Title>
        {interval && <Display color={labels.quaternary}>{interval}</Display>}
      </View>
      <PriceScenario paywall={paywall} price={price} />
      {subtitle ? (
        <Display type="footnote" color={labels.quaternary} textAlign="left">
          {subtitle}
        </Display>
      ) : null}
      {description ? (
        <>
          <Divider />
          <Display type="subhead" color={labels.tertiary} textAlign="left">
            {description}
          </Display>
        </>
      ) : null}
      <View style={styles.button}>
        <RoundedButton
          title={t('lockscreen.paywalls.join')}
          accessibilityLabel={`${t('lockscreen.paywalls.join')} ${display_name}`}
          size={RoundedButtonSizes.large}
          isLoading={isPurchasingPackage}
          onPress={() => onPress(paywall)}
        />
      </View>
    </Card>
  );
}

function PriceScenario({ paywall, price }: { paywall: OfferedPaywall; price: PaywallPrice }) {
  const { labels } = useTheme();
  // Undefined without a scenario, and empty when the only step has no text, as for a plain
  // subscription. Both give null here, so that no empty line takes up a gap in the card.
  const text = getScenarioText(paywall, price);
  return text ? (
    <Display type="footnote" color={labels.quaternary} textAlign="left">
      {text}
    </Display>
  ) : null;
}

function FeaturedBanner() {
  const theme = useTheme();
  const isDark = useColorScheme() === 'dark';
  // The text lies on the brand colour and not on the card, so its colour is worked out from that
  // background.
  const { brand } = theme.background;
  return (
    <View style={[styles.featured, { backgroundColor: brand }]}>
      <Display type="tagline-semibold" color={getTextColorBasedOnBackground(theme, brand, isDark)}>
        {t('lockscreen.paywalls.featured')}
      </Display>
    </View>
  );
}

/**
 * The column gap parts price and interval only while they share a line; an interval that wraps
 * starts at the left edge.
 */
const styles = StyleSheet.create({
  featured: { minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  // A long price puts its interval on a line of its own.
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  button: { alignSelf: 'flex-end', marginTop: 8 },
});
