import { useEffect } from 'react';

import { captureException } from '@/config/crashReporting/crashReporting';
import { useBrandedApp } from '@/data/session/useBrandedApp';
import { requestTrackingPermission, switchAdvertising } from '@/device/advertising/advertising';

/** A community may have its branded app measure the advertising that brings its members. */
export function useAdvertising() {
  const { metaTrackingEnabled } = useBrandedApp().brandedAppConfig;
  useEffect(() => {
    const follow = async () => {
      const mayTrack = await requestTrackingPermission();
      if (metaTrackingEnabled === undefined) return;
      await switchAdvertising({ isOn: metaTrackingEnabled === true, mayTrack });
    };
    follow().catch(captureException);
  }, [metaTrackingEnabled]);
}
