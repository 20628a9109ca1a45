import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

import type { UseBackRequest } from './types';

export const useBackRequest: UseBackRequest = (onBack) => {
  const answer = useEffectEvent(onBack);
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => subscription.remove();
  }, []);
};
