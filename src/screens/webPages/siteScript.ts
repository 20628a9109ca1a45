import { callPage } from '@/device/webView/callPage';

import siteScript from './page/site.packed' with { type: 'text' };
import type * as Site from './page/site.page';

/** Writes calls for `runOnSite`. */
export const callSite = callPage<typeof Site>();

/**
 * The script that makes these calls, for a web view's properties only: there each script is a function
 * of its own, and strict. No page can put something else in the place of what it calls, or read the
 * function's text with all that stands in it.
 */
export const runOnSite = (...calls: string[]) => siteScript + calls.join('');
