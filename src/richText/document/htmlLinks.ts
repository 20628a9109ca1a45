import {
  isUrlFromKovaloCommunity,
  transformLinkIntoInternalLink,
  type LinkConfig,
} from '@/config/addresses/communityLinks';
import { appConfig } from '@/config/appConfig';

export function replaceHtmlWithKovaloLinks(
  html: string,
  config: LinkConfig = appConfig,
  internal = false,
) {
  return html.replace(/href=(?:"([^"]*)"|'([^']*)')/g, (attribute, inDouble, inSingle) => {
    const url: string = inDouble ?? inSingle;
    if (!isUrlFromKovaloCommunity(url, config)) return attribute;
    const link = transformLinkIntoInternalLink(url, config, internal);
    return `href="${link.replaceAll('"', '&quot;')}"`;
  });
}
