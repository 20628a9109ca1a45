/*
 * Builds the addresses of direct uploads, analytics and the GIF service. Only the upload path goes
 * through `route`; the others take their origin from the build settings. The GIF functions get the
 * key from their caller and don't read `GIPHY_API_KEY` themselves.
 */
import { buildSettings } from '@/device/buildSettings/buildSettings';

import { route, withQuery } from './build';

export const GIPHY_API_KEY = buildSettings.gifServiceApiKey;

export const getDirectUploadUrl = () => route`/v1/direct_uploads`;

/** Events always go to the production platform, whatever the update channel. */
export const getAnalyticsApiUrl = () => `${buildSettings.platformOrigin}/analytics/track_events`;

export const getTrendingGifsUrl = ({ apiKey }: { apiKey: string }) =>
  withQuery(`${buildSettings.gifServiceOrigin}/v1/gifs/trending`, {
    api_key: apiKey,
    limit: 25,
    offset: 0,
    rating: 'g',
    bundle: 'messaging_non_clips',
  });

/**
 * `withQuery` encodes the text, so a `&` or `#` in it stays part of `q`.
 */
export const getSearchGifsUrl = ({ apiKey, query }: { apiKey: string; query: string }) =>
  withQuery(`${buildSettings.gifServiceOrigin}/v1/gifs/search`, {
    api_key: apiKey,
    q: query,
    limit: 25,
    offset: 0,
    rating: 'g',
    lang: 'en',
    bundle: 'messaging_non_clips',
  });
