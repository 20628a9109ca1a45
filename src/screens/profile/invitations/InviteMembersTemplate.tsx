import { ScrollView, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { column } from '@/components/containers/column';
import { ChevronRight } from '@/components/icons/ChevronRight';
import { Input } from '@/components/inputs/Input';
import { SwitchRow } from '@/components/inputs/SwitchRow';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { CommunityMemberTag } from '@/data/session/records';
import { t } from '@/i18n/translate';

type InviteMembersTemplateProps = {
  emails: string;
  setEmails: (emails: string) => void;
  notifyInEmail: boolean;
  setNotifyInEmail: (isOn: boolean) => void;
  giveAdminPrivileges: boolean;
  setGiveAdminPrivileges: (isOn: boolean) => void;
  selectedMemberTags: CommunityMemberTag[];
  openMemberTagsBottomSheet: () => void;
  /** Nothing can be changed while the invitations are on their way. */
  isLoading: boolean;
};

export function InviteMembersTemplate({
  emails,
  setEmails,
  notifyInEmail,
  setNotifyInEmail,
  giveAdminPrivileges,
  setGiveAdminPrivileges,
  selectedMemberTags,
  openMemberTagsBottomSheet,
  isLoading,
}: InviteMembersTemplateProps) {
  const { labels } = useTheme();
  const tags = selectedMemberTags
    .map(({ emoji, name }) => [emoji, name].filter(Boolean).join(' '))
    .join(', ');
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[column, styles.form]}>
      <View style={styles.emails}>
        <Input
          value={emails}
          onChangeText={setEmails}
          placeholder={t('inviteMembers.inputPlaceholder')}
          accessibilityLabel={t('inviteMembers.inputPlaceholder')}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          editable={!isLoading}
        />
        <Display type="footnote" color={labels.tertiary} textAlign="left">
          {t('inviteMembers.inputDescription')}
        </Display>
      </View>
      <SwitchRow
        title={t('inviteMembers.notifyInEmail')}
        value={notifyInEmail}
        onValueChange={setNotifyInEmail}
        disabled={isLoading}
      />
      <SwitchRow
        title={t('inviteMembers.giveAdminPrivileges')}
        value={giveAdminPrivileges}
        onValueChange={setGiveAdminPrivileges}
        disabled={isLoading}
      />
      <Pressable disabled={isLoading} onPress={openMemberTagsBottomSheet} style={styles.tags}>
        <View style={styles.tagTexts}>
          <Display textAlign="left">{t('inviteMembers.memberTags')}</Display>
          <Display type="footnote" color={labels.tertiary} textAlign="left" numberOfLines={1}>
            {tags || t('inviteMembers.memberTagsDescription')}
          </Display>
        </View>
        <ChevronRight color={labels.tertiary} />
      </Pressable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24, padding: 20 },
  emails: { gap: 8 },
  tags: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '100%', paddingVertical: 4 },
  tagTexts: { flex: 1, gap: 4 },
});
