import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { Headline } from '@/components/typography/Headline';
import { useGetSpacesApi } from '@/data/spaces/queries';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';
import { SpacesList } from '@/screens/spaces/list/SpacesList';
import { asText } from '@/utils/asText';

type SpacePickerSheetProps = {
  bottomSheetRef: RefObject<SheetHandle | null>;
  /** Those that the post may go to. */
  spaces: Space[];
  onSelect: (space: Space) => void;
};

/** Lets the member pick the space of a new post. */
export function SpacePickerSheet({ bottomSheetRef, spaces, onSelect }: SpacePickerSheetProps) {
  const { top } = useSafeAreaInsets();
  const [searchText, setSearchText] = useState('');
  const { hasFailed, refetch } = useGetSpacesApi();
  const scrollableInSheet = useBottomSheetScrollableCreator();
  const sought = searchText.toLowerCase();
  return (
    <BottomSheet
      isModal
      accessibilityLabel={t('createPost.spaceSelectTitle')}
      bottomSheetRef={bottomSheetRef}
      enableDynamicSizing={false}
      topInset={top}
      onDismiss={() => setSearchText('')}
    >
      <View style={styles.title}>
        <Headline type="semibold">{t('createPost.spaceSelectTitle')}</Headline>
      </View>
      <SpacesList
        renderScrollComponent={scrollableInSheet}
        query={{ hasFailed, refetch }}
        spaces={spaces.filter(({ name }) => asText(name).toLowerCase().includes(sought))}
        shouldShowSearch
        searchText={searchText}
        onSearchTextChange={setSearchText}
        onPressSpaceItem={(space) => {
          onSelect(space);
          bottomSheetRef.current?.dismiss();
        }}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ title: { paddingBottom: 16 } });
