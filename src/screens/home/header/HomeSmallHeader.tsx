import { useSetAtom } from 'jotai';
import { useColorScheme, View } from 'react-native';

import { headerHeightAtom } from '@/data/home/homeAtoms';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { getWideLogoSource } from '@/data/session/communityLogo';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { Header } from '@/screens/shared/header/Header';
import { HeaderLeft } from '@/screens/shared/header/HeaderLeft';
import { HeaderRight } from '@/screens/shared/header/HeaderRight';

/** The bar that stays on top: the community at one end, the member at the other. */
export function HomeSmallHeader({ backgroundColor }: { backgroundColor?: string }) {
  const isDark = useColorScheme() === 'dark';
  const { currentCommunity } = useCommunityContext();
  const { brandedAppConfig } = useBrandedApp();
  const setHeaderHeight = useSetAtom(headerHeightAtom);
  const logo = getWideLogoSource(currentCommunity, isDark, brandedAppConfig);
  return (
    <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
      <Header.Small
        title={currentCommunity?.name ?? ''}
        shouldHideTitle={Boolean(logo)}
        headerLeft={<HeaderLeft hasMargin={false} communityLogoSource={logo} />}
        headerRight={<HeaderRight hasMargin={false} />}
        paddingHorizontal={20}
        backgroundColor={backgroundColor}
      />
    </View>
  );
}
