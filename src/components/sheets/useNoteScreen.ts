import { NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';

/**
 * Notes the screen in view; what that gives tells later whether the member is still there. Another chat
 * or post may open in the same screen.
 */
export function useNoteScreen() {
  const navigation = use(NavigationContainerRefContext);
  return () => {
    const { key, params } = navigation?.getCurrentRoute() ?? {};
    return () => {
      const now = navigation?.getCurrentRoute();
      return now?.key === key && now?.params === params;
    };
  };
}
