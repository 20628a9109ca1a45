import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { column } from '@/components/containers/column';
import { Container } from '@/components/containers/Container';
import { Input } from '@/components/inputs/Input';
import { SwitchRow } from '@/components/inputs/SwitchRow';
import { useTheme } from '@/components/theme/useTheme';
import type { LiveType } from '@/data/live/records';
import { t } from '@/i18n/translate';

import { AccessTypeMenu } from './AccessTypeMenu';
import { Explanation } from './Explanation';
import { PrivateAccessRow } from './PrivateAccessRow';
import type { LiveForm } from './useLiveForm';

type CreateLiveRoomTemplateProps = {
  liveType: LiveType;
  form: LiveForm;
  onChange: (changes: Partial<LiveForm>) => void;
  /** Nothing can be changed any more. */
  isStarting: boolean;
  onSubmit: () => void;
  onPressManageAccess: () => void;
};

const settings = [
  { field: 'recordingEnabled', title: 'createLive.enableRecording' },
  { field: 'muteOnJoin', title: 'createLive.muteParticipants' },
  { field: 'limitUrlSharing', title: 'createLive.disableLinkSharing' },
] as const;

export function CreateLiveRoomTemplate({
  liveType,
  form,
  onChange: change,
  isStarting,
  onSubmit,
  onPressManageAccess,
}: CreateLiveRoomTemplateProps) {
  const { labels } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { accessType } = form;
  return (
    <Container noPadding keyboardVerticalOffset={120} justifyContent="flex-start">
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.wide}
        contentContainerStyle={[
          column,
          styles.form,
          { paddingBottom: bottom + 24, pointerEvents: isStarting ? 'none' : 'auto' },
        ]}
      >
        <Input
          label={t('createLive.titleLabel')}
          placeholder={t('createLive.titlePlaceholder')}
          value={form.name}
          onChangeText={(name) => change({ name })}
          editable={!isStarting}
        />
        <Input
          label={t('createLive.descriptionLabel')}
          placeholder={t('createLive.descriptionPlaceholder', {
            type: t(`createLive.${liveType}`),
          })}
          value={form.description}
          onChangeText={(description) => change({ description })}
          editable={!isStarting}
        />
        <View style={styles.access}>
          <AccessTypeMenu
            liveType={liveType}
            accessType={accessType}
            onChange={(chosen) => change({ accessType: chosen })}
          />
          {accessType === 'secret' ? (
            <PrivateAccessRow members={form.members} onPress={onPressManageAccess} />
          ) : (
            <Explanation>{t(`createLive.communityAccessDescription.${accessType}`)}</Explanation>
          )}
        </View>
        <View style={styles.settings}>
          {settings.map(({ field, title }) => (
            <View key={field} style={styles.setting}>
              <SwitchRow
                title={t(title)}
                titleColor={labels.primary}
                value={form[field]}
                onValueChange={(isOn) => change({ [field]: isOn })}
              />
            </View>
          ))}
          <Explanation>{t('createLive.disableLinkSharingDescription')}</Explanation>
        </View>
        <RoundedButton
          title={t('createLive.testYourVideo')}
          size={RoundedButtonSizes.large}
          isLoading={isStarting}
          onPress={onSubmit}
        />
      </ScrollView>
    </Container>
  );
}

const styles = StyleSheet.create({
  wide: { width: '100%' },
  form: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 24,
    paddingTop: 24,
    paddingHorizontal: 20,
  },
  access: { width: '100%', gap: 12 },
  settings: { width: '100%', paddingBottom: 24 },
  setting: { justifyContent: 'center', minHeight: 48 },
});
