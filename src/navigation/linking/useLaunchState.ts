import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { getLinkTarget } from './getLinkTarget';
import { LinkingConfiguration } from './LinkingConfiguration';

type LaunchState = { isKnown: boolean; state?: InitialState };

/** The launch link is used once: after a crash, the retry must not open the screen that crashed. */
let isLinkUsed = false;

/** A phone may close the app's window and keep its code: the next window has a link of its own. */
export const awaitLaunchLink = () => {
  isLinkUsed = false;
};

/** The routes with which the app starts: what the launch address asks for, above the tabs. */
export function useLaunchState() {
  const [launch, setLaunch] = useState<LaunchState>({ isKnown: isLinkUsed });

  useEffect(() => {
    if (isLinkUsed) return;
    isLinkUsed = true;
    void LinkingConfiguration.getInitialURL().then((link) => {
      const { screen, params } = (link && getLinkTarget(link)) || {};
      const { initialRouteName } = LinkingConfiguration.config;
      setLaunch({
        isKnown: true,
        state: screen && { routes: [{ name: initialRouteName }, { name: screen, params }] },
      });
    });
  }, []);

  return launch;
}
