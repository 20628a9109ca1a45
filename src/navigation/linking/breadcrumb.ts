import { addBreadcrumb } from '@/config/crashReporting/crashReporting';

/** Queries carry invitation and tracking tokens, which are nobody else's business. */
const hideQueryValues = (text: string) => text.replace(/([?&][^=&#\s]*=)[^&#\s]+/g, '$1…');

export const addLinkBreadcrumb = (message: string) =>
  addBreadcrumb({
    category: '🔗 Deep Linking',
    message: hideQueryValues(message),
    level: 'info',
  });
