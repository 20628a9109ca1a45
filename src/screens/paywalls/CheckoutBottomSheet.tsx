/*
 * Shows the packages of the selected plan in a bottom sheet, and below them a summary with the
 * button that buys the chosen one. The sheet holds no selection itself: a tap on a package goes up
 * through setSelectedPackage and comes back as selectedPackage, which moves the mark and changes
 * the summary. The parent also opens and closes the sheet through the ref and runs the purchase.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { QuizItem } from '@/components/inputs/QuizItem';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { StorePackage } from '@/device/purchases/types';
import { t } from '@/i18n/translate';

import { Card } from './Card';
import type { OfferedPaywall } from './mapPaywallsToOfferings';
import { getStorePrice } from './priceTexts';

type CheckoutBottomSheetProps = {
  bottomSheetRef: RefObject<SheetHandle | null>;
  /**
   * These alone set the height of the sheet, since dynamic sizing is turned off below.
   */
  bottomSheetSnapPoints: string[];
  isPurchasingPackage: boolean;
  /**
   * Gets no package, so the parent has to buy the one that it passes as selectedPackage.
   */
  onPurchasePackagePress: () => void;
  selectedPackage?: StorePackage;
  selectedPaywall?: OfferedPaywall;
  setSelectedPackage: (storePackage: StorePackage) => void;
};

/**
 * Text keys and the check for a lifetime purchase use the lower-case form, so that LIFETIME
 * becomes lifetime.
 */
const getKind = ({ packageType }: StorePackage) => packageType.toLowerCase();

/** The store may sell in rhythms that no table has a text for. */
const getKindText = (storePackage: StorePackage) =>
  t(`lockscreen.paywalls.${getKind(storePackage)}`, undefined, getKind(storePackage));

/**
 * Looks for the text in two steps: first the one for paying in this rhythm, then the name of the
 * rhythm, which itself ends at the bare package type.
 */
const getPayText = (storePackage: StorePackage) =>
  t(
    `lockscreen.paywalls.checkoutBottomSheet.pay.${getKind(storePackage)}`,
    undefined,
    getKindText(storePackage),
  );

/** Offers the packages of a plan that the app store sells in more than one rhythm. */
export function CheckoutBottomSheet({
  bottomSheetRef,
  bottomSheetSnapPoints,
  isPurchasingPackage,
  onPurchasePackagePress,
  selectedPackage,
  selectedPaywall,
  setSelectedPackage,
}: CheckoutBottomSheetProps) {
  // The content scrolls to the very bottom of the screen, so the system's inset is added to the
  // padding: an inset of 34 gives 50.
  const { bottom } = useSafeAreaInsets();
  // Before a plan is selected, or for one without an offering, the list is empty and the sheet
  // shows just its title and, if set, the summary.
  const packages = selectedPaywall?.offering?.availablePackages ?? [];
  return (
    <BottomSheet
      isModal
      accessibilityLabel={t('lockscreen.paywalls.checkoutBottomSheet.title')}
      bottomSheetRef={bottomSheetRef}
      index={0}
      snapPoints={bottomSheetSnapPoints}
      enableDynamicSizing={false}
    >
      <BottomSheetScrollView
        contentContainerStyle={[styles.column, { paddingBottom: bottom + 16 }]}
      >
        <Title type="tertiary">{t('lockscreen.paywalls.checkoutBottomSheet.title')}</Title>
        {packages.map((storePackage) => (
          <QuizItem
            key={storePackage.identifier}
            option={{
              id: storePackage.identifier,
              value: getKindText(storePackage),
              suffix: getStorePrice(storePackage),
            }}
            isSelected={storePackage.identifier === selectedPackage?.identifier}
            onPress={() => setSelectedPackage(storePackage)}
          />
        ))}
        {selectedPackage && (
          <Summary
            storePackage={selectedPackage}
            isPurchasing={isPurchasingPackage}
            onBuy={onPurchasePackagePress}
          />
        )}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

type SummaryProps = { storePackage: StorePackage; isPurchasing: boolean; onBuy: () => void };

function Summary({ storePackage, isPurchasing, onBuy }: SummaryProps) {
  const { labels } = useTheme();
  // A lifetime purchase is paid once, so it gets the text of buying instead of subscribing and no
  // note about subscriptions.
  const isLifetime = getKind(storePackage) === 'lifetime';
  // A missing introPrice, or one without a period, counts as no trial; the note below then leaves
  // out its first sentence.
  const hasTrial = Boolean(storePackage.product.introPrice?.period);
  return (
    <>
      <Card>
        <Display type="footnote-medium">{getPayText(storePackage)}</Display>
        <Title type="large">{getStorePrice(storePackage)}</Title>
        <RoundedButton
          title={t(
            `lockscreen.paywalls.checkoutBottomSheet.${isLifetime ? 'buyNow' : 'subscribe'}`,
          )}
          size={RoundedButtonSizes.large}
          isLoading={isPurchasing}
          onPress={onBuy}
        />
      </Card>
      {!isLifetime && (
        <Display type="caption-secondary" color={labels.quaternary}>
          {hasTrial && t('lockscreen.paywalls.checkoutBottomSheet.trialAvailable')}{' '}
          {t('lockscreen.paywalls.checkoutBottomSheet.subscriptionDisclaimer')}
        </Display>
      )}
    </>
  );
}

const styles = StyleSheet.create({ column: { gap: 12, paddingHorizontal: 20 } });
