import { useGetHomeBannerApi } from '@/data/home/queries';
import { useDismissHomeWelcomeBanner } from '@/data/home/useDismissHomeWelcomeBanner';
import { WelcomeBanner } from '@/screens/feed/WelcomeBanner';

import { useIsActiveKind } from '../tabs/useIsActiveKind';

type HomeWelcomeBannerProps = { isClosed: boolean; onClose: () => void };

export function HomeWelcomeBanner({ isClosed, onClose }: HomeWelcomeBannerProps) {
  const { homeBanner } = useGetHomeBannerApi({ enabled: useIsActiveKind('feed') });
  const { dismissHomeWelcomeBanner } = useDismissHomeWelcomeBanner();
  const banner = homeBanner?.logged_in_space_welcome_banner;
  if (!banner || isClosed) return null;

  const close = () => {
    onClose();
    // The banner stays closed on this device, whatever the server answers.
    void dismissHomeWelcomeBanner().catch(() => {});
  };
  return <WelcomeBanner banner={banner} onDismissBanner={close} />;
}
