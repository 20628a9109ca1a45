import { callPage } from '@/device/webView/callPage';

import siteScript from './page/site.packed' with { type: 'text' };
import type * as Site from './page/site.page';

/** Writes calls for `runOnSite`. */
export const callSite = callPage<typeof Site>();

/**
 * A call for the site of `url` alone, with what no other may learn. Any page may come to stand in a web
 * view, with functions of its own in the place of all that a script calls: only its `location` and `===`
 * are beyond its reach.
 */
export const callSiteOnly = (url: string, ...call: Parameters<typeof callSite>) =>
  `if (location.origin === ${JSON.stringify(new URL(url).origin)}) ${callSite(...call)}`;

/**
 * The script that makes these calls, for a web view's properties only: there each script is a function
 * of its own, and strict, so that no page can read its text with all that stands in it.
 */
export const runOnSite = (...calls: string[]) => siteScript + calls.join('');
