/*
 * Three text styles for the rows of event facts; the caller's props are spread last, so they may
 * replace the type, colour or alignment set here, as well as add others.
 */
import { useTheme } from '@/components/theme/useTheme';
import { Display, type DisplayProps } from '@/components/typography/Display';

/** The first line of a fact. */
export function First(props: DisplayProps) {
  const { labels } = useTheme();
  return <Display type="subhead-semibold" color={labels.primary} textAlign="left" {...props} />;
}

export function Second(props: DisplayProps) {
  const { labels } = useTheme();
  return <Display type="subhead" color={labels.secondary} textAlign="left" {...props} />;
}

/** Leads somewhere. */
export function LinkLine(props: DisplayProps) {
  const { messaging } = useTheme();
  return <Display type="subhead" color={messaging.blue} textAlign="left" {...props} />;
}
