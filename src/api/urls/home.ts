/*
 * Builds the addresses behind the home screen: its feed, banners, welcome content, tabs and custom
 * pages. Some routes name a community in the path, others take none.
 */
import { route, withQuery, type Id, type InCommunity, type PagedFromFirst } from './build';

export const getHomeUrl = ({
  communityId,
  pageParam = 1,
  sort,
}: PagedFromFirst & { sort?: string }) =>
  withQuery(route`/v1/community/${communityId}/home`, { page: pageParam }, { sort });

export const getHomeBannerUrl = ({ communityId }: InCommunity) =>
  route`/v1/community/${communityId}/spaces/home`;

export const getLiveBannersUrl = ({ communityId }: InCommunity) =>
  route`/v3/community/${communityId}/live/banners`;

/**
 * With no value to insert, `route` only puts the API's base address in front.
 */
export const getWelcomeSpacesUrl = () => route`/v3/welcome_spaces`;

export const getWelcomeDataUrl = () => route`/v3/welcome_data`;

export const getHomeTabsUrl = () => route`/v3/home_tabs_settings`;

/**
 * Without a `settingType`, screen 5 gives `/v3/branded_mobile_apps/pages/home_tabs/5`.
 */
export const getCustomScreenUrl = ({
  settingType = 'home_tabs',
  screenId,
}: {
  settingType?: string;
  screenId: Id;
}) => route`/v3/branded_mobile_apps/pages/${settingType}/${screenId}`;
