/*
 * Lists the member's communities in a sheet of full height and switches the app to the one tapped.
 * The owner of bottomSheetRef opens the sheet, and this code closes it through the same ref, from
 * the done button or after a choice. Communities and the chosen id come from the user session,
 * while a choice goes to the community context by way of closeAllWhenSure.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RowBoundary } from '@/components/lists/RowBoundary';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { useTheme } from '@/components/theme/useTheme';
import { Headline } from '@/components/typography/Headline';
import { BarTexts } from '@/components/typography/textGrowth';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { getCommunityLogoSource } from '@/data/session/communityLogo';
import type { Community } from '@/data/session/records';
import { useUserSession } from '@/data/session/UserSessionContext';
import { t } from '@/i18n/translate';
import { closeAllWhenSure } from '@/routes/unsavedPages';

import { CommunityCard } from './CommunityCard';
import { DoneButton } from './DoneButton';

type CommunitySwitcherProps = { bottomSheetRef: RefObject<SheetHandle | null> };

/** The member's communities; a tap chooses one for the whole app. */
export function CommunitySwitcherBottomSheet({ bottomSheetRef }: CommunitySwitcherProps) {
  const insets = useSafeAreaInsets();
  const isDark = useColorScheme() === 'dark';
  const { communities, chosenCommunityId, isLoadingCommunities } = useUserSession();
  const { setCurrentCommunity } = useCommunityContext();
  // Must stay below the hooks, which have to run on every render. Until the communities are loaded
  // no sheet is mounted, so whoever holds the ref needs an optional call to open it.
  if (isLoadingCommunities) return null;

  const close = () => bottomSheetRef.current?.close();
  const handleChangeCommunity = (community: Community) => {
    // The switch is handed over as a callback, so its moment is up to closeAllWhenSure. The sheet
    // closes right after this call in any case, without waiting for the switch.
    closeAllWhenSure(() => setCurrentCommunity(community));
    close();
  };

  // With dynamic sizing on, the library would add a stop at the content's height; without it 100%
  // is the only one, counted below the top inset. The list redraws its rows when its props change,
  // so extraData carries the chosen id: the communities can stay the same array while another one
  // becomes active, and the old row would otherwise keep its highlight.
  return (
    <BottomSheet
      isModal
      accessibilityLabel={t('communitySwitcher.title')}
      bottomSheetRef={bottomSheetRef}
      snapPoints={['100%']}
      topInset={insets.top}
      enableDynamicSizing={false}
      handleComponent={null}
    >
      <SheetHeader onDone={close} />
      <BottomSheetFlatList
        data={communities}
        extraData={chosenCommunityId}
        keyExtractor={({ id }: Community) => String(id)}
        contentContainerStyle={[styles.list, { paddingBottom: insets.bottom + 8 }]}
        renderItem={({ item }: { item: Community }) => (
          <RowBoundary record={item}>
            {() => (
              <CommunityCard
                communityId={item.id}
                name={item.name}
                url={item.root_url}
                source={getCommunityLogoSource(item, isDark)}
                brandColor={item.prefs?.brand_color}
                isActive={item.id === chosenCommunityId}
                onPress={() => handleChangeCommunity(item)}
              />
            )}
          </RowBoundary>
        )}
      />
    </BottomSheet>
  );
}

/**
 * The empty column at the left balances the one with the button. Both take an equal share of the
 * width, so the title stays in the middle however long the button's word is in a language.
 */
function SheetHeader({ onDone }: { onDone: () => void }) {
  const { border, labels } = useTheme();
  return (
    <BarTexts>
      <View style={[styles.header, { borderBottomColor: border.primary }]}>
        <View style={styles.column} />
        <Headline type="semibold" color={labels.primary}>
          {t('communitySwitcher.title')}
        </Headline>
        <View style={[styles.column, styles.end]}>
          <DoneButton testID="done-btn" onPress={onDone} />
        </View>
      </View>
    </BarTexts>
  );
}

/**
 * The list's padding of 8 holds for three sides only, since the more specific paddingBottom set in
 * the component wins: an inset of 34 gives 42 at the bottom.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  column: { flex: 1 },
  end: { alignItems: 'flex-end' },
  list: { padding: 8, gap: 4 },
});
