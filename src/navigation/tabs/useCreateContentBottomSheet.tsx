import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { ImageIcon } from '@/components/icons/ImageIcon';
import { LiveIcon } from '@/components/icons/LiveIcon';
import { PostIcon } from '@/components/icons/PostIcon';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { getSpacesUserCanPost } from '@/data/spaces/postingPermissions';
import { useGetSpacesApi } from '@/data/spaces/queries';
import { t } from '@/i18n/translate';
import { useRouteNameContext } from '@/routes/RouteNameContext';
import type { AppNavigation } from '@/routes/routes';

/** Offers what the member may create from the screen in view. */
export function useCreateContentBottomSheet() {
  const { labels } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const { showActionSheet } = useCustomActionSheet();
  const { currentRouteName } = useRouteNameContext();
  const { currentCommunityMember } = useCommunityMemberContext();
  const { spaces = [] } = useGetSpacesApi();

  const canPostImages = getSpacesUserCanPost(spaces).some(
    ({ space_type }) => space_type === 'image',
  );
  const offers = [
    {
      isOffered: currentRouteName !== 'ImageSpaceScreen',
      text: t('createPost.title'),
      icon: <PostIcon key="post" size={20} stroke={labels.secondary} />,
      open: () => navigation.navigate('CreatePostScreen', { space: undefined }),
    },
    {
      isOffered: canPostImages && currentRouteName !== 'BasicSpaceScreen',
      text: t('createPost.createImagePost'),
      icon: <ImageIcon key="image" stroke={labels.secondary} />,
      open: () =>
        navigation.navigate('FullScreenModalNavigator', {
          screen: 'CreatePostImageScreen',
          params: { post: undefined },
        }),
    },
    {
      isOffered: currentCommunityMember?.features?.can_create_live_streams === true,
      text: t('createPost.goLive'),
      icon: (
        // A drawing with a margin around it, moved so that it stands in line with the others.
        <View key="live" style={{ marginLeft: -8, marginTop: -8 }}>
          <LiveIcon size={32} viewBox="-8 -10 32 32" stroke={labels.secondary} />
        </View>
      ),
      open: () =>
        navigation.navigate('CreateContentModalNavigator', { screen: 'SelectLiveTypeScreen' }),
    },
  ].filter(({ isOffered }) => isOffered);

  const showBottomSheet = () =>
    showActionSheet(
      {
        options: [...offers.map(({ text }) => text), t('createPost.cancel')],
        icons: offers.map(({ icon }) => icon),
        cancelButtonIndex: offers.length,
      },
      (index) => index !== undefined && offers[index]?.open(),
    );

  return { showBottomSheet };
}
