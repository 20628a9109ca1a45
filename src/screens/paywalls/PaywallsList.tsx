/*
 * Lists the plans of a space and leads each to one of two ways of paying. A plan with an offering
 * is bought in the store, either at once or through the checkout sheet when there are several
 * packages; the others open a checkout page on the community's site. The selected plan and package
 * live here and are shared by the purchase and the sheet. Only a store purchase reports back from
 * here, by passing its transaction to unlockSpaceContent.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Rows } from '@/components/lists/Rows';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { addQueryParam } from '@/config/addresses/urlParts';
import { useIAP } from '@/data/purchases/useIAP';
import { useCommunityContext } from '@/data/session/CommunityContext';
import type { Paywall } from '@/data/spaces/lockScreenRecords';
import type { StorePackage } from '@/device/purchases/types';
import type { AppNavigation } from '@/routes/routes';
import { getOwnPageUrl } from '@/screens/webPages/communityPage';

import { CheckoutBottomSheet } from './CheckoutBottomSheet';
import { LegalLine } from './LegalLine';
import { mapPaywallsToOfferings, type OfferedPaywall } from './mapPaywallsToOfferings';
import { PaywallCard } from './PaywallCard';
import { PaywallSkeleton } from './PaywallSkeleton';
import { getStorePackage } from './priceTexts';

type PaywallsListProps = {
  paywallsData: { paywalls?: Paywall[] | null };
  /** Takes the transaction of a purchase in the app store, for the platform to confirm. */
  unlockSpaceContent: (transactionId: string) => void;
};

/** The plans that open a space, sold in the app store or on the community's web site. */
export function PaywallsList({ paywallsData, unlockSpaceContent }: PaywallsListProps) {
  const navigation = useNavigation<AppNavigation>();
  const { currentCommunity } = useCommunityContext();
  const store = useIAP();
  const sheet = useRef<SheetHandle>(null);
  const [selectedPaywall, setSelectedPaywall] = useState<OfferedPaywall>();
  /** The store would sell it twice while the platform hasn't confirmed the first purchase. */
  const [hasBought, setHasBought] = useState(false);
  const [selectedPackage, setSelectedPackage] = useState<StorePackage>();

  const { paywalls } = paywallsData;
  // The early returns stand below all the hooks, because React needs the same hooks in every
  // render.
  if (!paywalls?.length) return null;
  if (store.isIAPLoading) return <PaywallSkeleton />;

  // The sheet's button passes nothing and buys the selected package. A direct purchase has to pass
  // its own, since a selection set in the same tap isn't visible in this closure yet.
  const onPurchasePackagePress = async (storePackage = selectedPackage) => {
    if (!storePackage) return;
    const purchase = await store.purchasePackage(storePackage);
    const transactionId = purchase?.transaction?.transactionIdentifier;
    // A purchase that ends without a transaction stops here: the sheet stays as it is and the
    // plans can still be bought.
    if (!transactionId) return;
    // Set before the unlocking begins, and not taken back here, so the cards keep their loading
    // state after the store itself has finished.
    setHasBought(true);
    sheet.current?.close();
    unlockSpaceContent(transactionId);
  };

  // Decided for each plan, so one list can mix both ways: a plan without a mobile price has no
  // offering and goes to the web.
  const isSoldInStore = ({ offering }: OfferedPaywall) => store.isIAPEnabled && Boolean(offering);

  const buyInStore = (paywall: OfferedPaywall) => {
    // The package whose identifier equals the mobile price's processor_id. Without a match the tap
    // does nothing.
    const storePackage = getStorePackage(paywall);
    if (!storePackage) return;
    setSelectedPaywall(paywall);
    setSelectedPackage(storePackage);
    // With a single package there is nothing to choose, so the store is asked directly. With two
    // or more the sheet opens, the plan's own package already marked.
    if (paywall.offering?.availablePackages.length === 1) void onPurchasePackagePress(storePackage);
    else sheet.current?.present();
  };

  /** The screen itself tells the page who pays: the session token belongs in no params. */
  const buyOnWeb = ({ checkout_path: path, web_paywall_price: price }: OfferedPaywall) => {
    const host = currentCommunity?.host || currentCommunity?.root_url;
    // Encoding keeps the path a single segment of the address: a/b becomes a%2Fb.
    const page = getOwnPageUrl(host, `checkout/${encodeURIComponent(path)}`);
    if (!page) return;
    navigation.navigate('PaywallScreen', {
      url: addQueryParam(page, 'price_id', String(price.id)),
    });
  };

  return (
    <View style={styles.list}>
      <Rows
        data={mapPaywallsToOfferings(paywalls, store.offerings)}
        renderItem={(paywall) => (
          <PaywallCard
            paywall={paywall}
            isIAPEnabled={isSoldInStore(paywall)}
            isPurchasingPackage={store.isPurchasingPackage || hasBought}
            onPress={isSoldInStore(paywall) ? buyInStore : buyOnWeb}
          />
        )}
      />
      <LegalLine />
      <CheckoutBottomSheet
        bottomSheetRef={sheet}
        bottomSheetSnapPoints={getSnapPoints(selectedPaywall)}
        isPurchasingPackage={store.isPurchasingPackage}
        onPurchasePackagePress={() => void onPurchasePackagePress()}
        selectedPackage={selectedPackage}
        selectedPaywall={selectedPaywall}
        setSelectedPackage={setSelectedPackage}
      />
    </View>
  );
}

/** By the number of packages, from none to six and more. */
const sheetHeights = [undefined, '55%', '55%', '65%', '75%', '85%', '95%'];

function getSnapPoints(paywall?: OfferedPaywall) {
  const count = paywall?.offering?.availablePackages.length ?? 0;
  // The count is the index, held at the last entry: three packages give '65%', eight give index 6
  // and '95%'. Index 0 has no height and leads to an empty list.
  const height = sheetHeights[Math.min(count, sheetHeights.length - 1)];
  return height ? [height] : [];
}

const styles = StyleSheet.create({ list: { width: '100%', paddingHorizontal: 20 } });
