import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryView } from '@/components/containers/RetryView';
import { useTheme } from '@/components/theme/useTheme';
import { useMemberPublicProfile } from '@/data/members/profile';
import { useLogout } from '@/data/session/useLogout';
import type { AppNavigation, EmbeddableScreenProps } from '@/routes/routes';

import { MemberSkeleton } from './MemberSkeleton';
import { AccountTemplate } from './page/AccountTemplate';
import { SettingsMenu } from './SettingsMenu';

/** A member's page. The params tell whether it is the viewer's own account. */
export function MemberScreen({ route, paramsFromProps }: EmbeddableScreenProps<'MemberScreen'>) {
  const { background } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const memberId = paramsFromProps?.memberId ?? route?.params.memberId;
  const isDifferentThanCurrentUser = route?.params.isDifferentThanCurrentUser ?? true;
  const profile = useMemberPublicProfile({ memberId });
  const { data: account, isLoading, hasFailed, refusal, refetch } = profile;
  const logout = useLogout();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: true,
      headerTransparent: true,
      headerStyle: { backgroundColor: 'transparent' },
      headerRight: isDifferentThanCurrentUser ? undefined : () => <SettingsMenu />,
    });
  }, [navigation, isDifferentThanCurrentUser]);

  const renderPage = () => {
    if (hasFailed) return <RetryView message={refusal} onRetry={() => void refetch()} />;
    if (isLoading || !account) return <MemberSkeleton />;
    return (
      <AccountTemplate
        // Levels, menus and selections are those of one member.
        key={account.id}
        account={account}
        isDifferentThanCurrentUser={isDifferentThanCurrentUser}
        logout={logout}
        onPressBlockedUsers={() => navigation.navigate('ManageBlockedUsersScreen')}
      />
    );
  };
  return (
    <View style={[styles.screen, { backgroundColor: background.primary }]}>{renderPage()}</View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
