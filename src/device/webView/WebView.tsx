import { ForeignHtml } from './ForeignHtml';
import { PageView } from './PageView';
import type { WebViewProps } from './types';

export function WebView({ isForeign = false, ...props }: WebViewProps) {
  const { source } = props;
  if (!isForeign || !source || !('html' in source)) return <PageView {...props} />;
  // Another document gets a frame of its own.
  return <ForeignHtml key={source.html} {...props} source={source} />;
}
