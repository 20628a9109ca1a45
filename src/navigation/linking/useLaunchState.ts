import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { getLaunchTarget } from './incomingAddresses';

type LaunchState = { isKnown: boolean; state?: InitialState };

/** The routes with which the app starts: what the launch address asks for, above the tabs. */
export function useLaunchState() {
  const [launch, setLaunch] = useState<LaunchState>({ isKnown: false });

  useEffect(() => {
    void getLaunchTarget().then((target) =>
      setLaunch({
        isKnown: true,
        state: target && {
          routes: [{ name: 'Root' }, { name: target.screen, params: target.params }],
        },
      }),
    );
  }, []);

  return launch;
}
