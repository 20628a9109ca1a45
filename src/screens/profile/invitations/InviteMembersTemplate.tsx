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

/** The text holds the addresses. */
export const UNTOUCHED_FORM = {
  text: '',
  notifyInEmail: true,
  giveAdminPrivileges: false,
  tags: [] as CommunityMemberTag[],
};

type InviteMembersTemplateProps = {
  form: typeof UNTOUCHED_FORM;
  onChange: (changes: Partial<typeof UNTOUCHED_FORM>) => void;
  onPressTags: () => void;
  /** Nothing can be changed while the invitations are on their way. */
  isSending: boolean;
};

export function InviteMembersTemplate({
  form,
  onChange: change,
  onPressTags,
  isSending,
}: InviteMembersTemplateProps) {
  const { labels } = useTheme();
  const tags = form.tags
    .map(({ emoji, name }) => [emoji, name].filter(Boolean).join(' '))
    .join(', ');
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[column, styles.form]}>
      <View style={styles.emails}>
        <Input
          value={form.text}
          onChangeText={(text) => change({ text })}
          placeholder={t('inviteMembers.inputPlaceholder')}
          accessibilityLabel={t('inviteMembers.inputPlaceholder')}
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          editable={!isSending}
        />
        <Display type="footnote" color={labels.tertiary} textAlign="left">
          {t('inviteMembers.inputDescription')}
        </Display>
      </View>
      <SwitchRow
        title={t('inviteMembers.notifyInEmail')}
        value={form.notifyInEmail}
        onValueChange={(notifyInEmail) => change({ notifyInEmail })}
        disabled={isSending}
      />
      <SwitchRow
        title={t('inviteMembers.giveAdminPrivileges')}
        value={form.giveAdminPrivileges}
        onValueChange={(giveAdminPrivileges) => change({ giveAdminPrivileges })}
        disabled={isSending}
      />
      <Pressable disabled={isSending} onPress={onPressTags} style={styles.tags}>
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
