import { useLayoutEffect } from 'react';

import { Pressable } from '@/components/buttons/Pressable';
import { AddIcon } from '@/components/icons/AddIcon';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import type { CreateContentScreenProps } from '@/routes/routes';

import { ManageAccessTemplate } from './ManageAccessTemplate';
import { useLiveForm } from './useLiveForm';

/** Whom a private live is for. */
export function ManageAccess({ navigation }: CreateContentScreenProps<'ManageAccess'>) {
  const { labels } = useTheme();
  const { form, toggleMember } = useLiveForm();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <Pressable
          accessibilityLabel={t('manageAccess.addMembers')}
          hitSlop={12}
          onPress={() => navigation.navigate('AddMembers')}
        >
          <AddIcon size={24} stroke={labels.primary} />
        </Pressable>
      ),
    });
  }, [navigation, labels.primary]);

  return (
    <ManageAccessTemplate
      members={form.members}
      onPressAddMembers={() => navigation.navigate('AddMembers')}
      onRemoveMember={toggleMember}
    />
  );
}
