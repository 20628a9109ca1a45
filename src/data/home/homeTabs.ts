import type { HomeTabPage, HomeTabsSettings } from '@/data/session/brandedRecords';
import type { HomeSegment, HomeTabKind } from '@/data/session/records';
import { t, type TextKey } from '@/i18n/translate';
import { asText } from '@/utils/asText';

/** One tab of the home screen. Only tabs of a branded build have more than the first three. */
export type HomeTabDescriptor = {
  key: string;
  kind: HomeTabKind;
  name: string;
  id?: string;
  type?: string;
  order?: number | null;
  isInNav?: boolean;
  /** The input of the custom page renderer. */
  data?: HomeTabPage['content'] & { inlineAttachments?: HomeTabPage['inline_attachments'] };
};

/** The tabs that the server gives a member, in its order. */
export function getMemberHomeTabs(segments: unknown): HomeTabDescriptor[] {
  return Array.isArray(segments) ? segments.filter(Boolean).flatMap(toMemberTab) : [];
}

function toMemberTab(segment: HomeSegment): HomeTabDescriptor[] {
  const { id, kind, name } =
    typeof segment === 'string' ? { id: segment, kind: segment, name: '' } : segment;
  if (!asText(kind)) return [];
  // A year may come as a number.
  return [{ key: String(id), kind, name: String(name || t(`home.${kind}`, undefined, kind)) }];
}

export function getBrandedHomeTabs(pages: HomeTabsSettings['pages']): HomeTabDescriptor[] {
  const tabs = Object.entries(pages ?? {}).flatMap(([id, page]) =>
    page && typeof page === 'object' ? [toTab(id, page)] : [],
  );
  return sortTabsByOrder(tabs.filter(getShouldShowTabInNav));
}

function toTab(id: string, { content, inline_attachments }: HomeTabPage): HomeTabDescriptor {
  const meta = content?.meta ?? {};
  const kind = meta.isDefaultPage ? meta.kind : 'custom';
  return {
    id,
    key: id,
    kind: kind ?? 'custom',
    name: String(
      getCustomTabName({
        isDefaultPage: meta.isDefaultPage,
        tabCustomName: meta.custom_name,
        tabKind: kind,
        tabName: meta.name || meta.custom_name || kind || 'Custom Tab',
      }),
    ),
    type: meta.type,
    order: meta.order,
    isInNav: meta.isInNav,
    data: { ...content, inlineAttachments: inline_attachments },
  };
}

type TabNames = {
  isDefaultPage?: boolean;
  tabCustomName?: string;
  tabKind?: HomeTabKind;
  tabName?: string;
};

const DEFAULT_NAMES: Partial<Record<HomeTabKind, TextKey>> = {
  spaces: 'home.spaces',
  feed: 'home.feed',
  members: 'home.members',
  courses: 'home.courses',
  leaderboard: 'home.leaderboard',
  events: 'home.events',
};

export function getCustomTabName({ isDefaultPage, tabCustomName, tabKind, tabName }: TabNames) {
  const defaultName = isDefaultPage && tabKind && DEFAULT_NAMES[tabKind];
  if (defaultName) return tabName || t(defaultName);
  return tabCustomName || tabName || t('home.custom', undefined, 'Custom');
}

export const getShouldShowTabInNav = ({ isInNav }: HomeTabDescriptor) => isInNav === true;

/** Sorts in place; tabs without an order go last. */
export function sortTabsByOrder(tabs: HomeTabDescriptor[]): HomeTabDescriptor[] {
  const orderOf = ({ order }: HomeTabDescriptor) =>
    order === undefined ? Number.MAX_SAFE_INTEGER : Number(order);
  return tabs.sort((a, b) => orderOf(a) - orderOf(b));
}
