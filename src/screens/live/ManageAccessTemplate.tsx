import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { column } from '@/components/containers/column';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { getFontFamily } from '@/components/typography/getFontFamily';
import { Title } from '@/components/typography/Title';
import type { QuickSearchRecord } from '@/data/search/records';
import { t } from '@/i18n/translate';

import { SearchCard } from './search/SearchCard';
import { useLiveAppName } from './useLiveAppName';

type ManageAccessTemplateProps = {
  members: QuickSearchRecord[];
  onPressAddMembers: () => void;
  onRemoveMember: (record: QuickSearchRecord) => void;
};

export function ManageAccessTemplate({
  members,
  onPressAddMembers,
  onRemoveMember,
}: ManageAccessTemplateProps) {
  const { background, labels } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { showActionSheet } = useCustomActionSheet();

  const offerRemoval = (record: QuickSearchRecord) =>
    showActionSheet(
      {
        options: [t('bottomSheetOptions.remove'), t('bottomSheetOptions.cancel')],
        destructiveButtonIndex: 0,
        cancelButtonIndex: 1,
        cancelButtonTintColor: labels.secondary,
        textStyle: { fontFamily: getFontFamily('700'), width: '100%' },
      },
      (index) => {
        if (index === 0) onRemoveMember(record);
      },
    );

  return (
    <FlatList
      data={members}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <SearchCard searchRecord={item} searchText="" onSelect={offerRemoval} />
      )}
      ListEmptyComponent={<NobodyAdded onPressAddMembers={onPressAddMembers} />}
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={[column, styles.list, { paddingBottom: bottom + 20 }]}
    />
  );
}

function NobodyAdded({ onPressAddMembers }: Pick<ManageAccessTemplateProps, 'onPressAddMembers'>) {
  const appName = useLiveAppName();
  return (
    <View style={styles.empty}>
      <Title>{t('manageAccess.title')}</Title>
      <View style={styles.description}>
        <Display>{t('manageAccess.description', { appName })}</Display>
      </View>
      <RoundedButton
        title={t('manageAccess.addMembers')}
        size={RoundedButtonSizes.large}
        onPress={onPressAddMembers}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 8, paddingTop: 20 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  description: { marginTop: 8, marginBottom: 16 },
});
