import { NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';

/**
 * For work that ends late: notes the screen in view, and gives a function that tells whether it is
 * still in view. Params count, because another chat or post may open in the same screen.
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
