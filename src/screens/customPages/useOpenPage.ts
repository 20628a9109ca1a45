import { useNavigation } from '@react-navigation/native';

import type { LinkTarget } from '@/data/customPages/records';
import { isValidUrl } from '@/data/customPages/typedValues';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { AppNavigation } from '@/routes/routes';

/** Opens another custom page above this one. */
export function useOpenPage() {
  const navigation = useNavigation<AppNavigation>();
  return (orphanScreenId: number | string) => {
    // The second of two quick taps comes when the page is there already.
    if (navigation.isFocused()) navigation.push('OrphanPage', { orphanScreenId });
  };
}

/** Follows the link of a block, if it has one. */
export function useBlockLink({ url, orphanPageId }: LinkTarget) {
  const { openUrl } = useOpenUrl();
  const openPage = useOpenPage();
  return () => {
    if (url) void openUrl(url);
    else if (isValidUrl(orphanPageId)) void openUrl(orphanPageId);
    else if (hasPage(orphanPageId)) openPage(orphanPageId);
  };
}

const hasPage = (id?: number | string): id is number | string => id !== undefined && id !== '';

export const hasTarget = ({ url, orphanPageId }: LinkTarget) =>
  Boolean(url) || hasPage(orphanPageId);
