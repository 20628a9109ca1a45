import { t, type TextKey } from '@/i18n/translate';

import type { SelectOption } from './Select';

const types: [string, TextKey][] = [
  ['bug', 'contact.type.bug'],
  ['feedback', 'contact.type.feedback'],
  ['question', 'contact.type.question'],
];

const areas: [string, TextKey][] = [
  ['admin_billing', 'contact.area.adminBilling'],
  ['apps', 'contact.area.apps'],
  ['courses', 'contact.area.courses'],
  ['events', 'contact.area.events'],
  ['live_streams_and_rooms', 'contact.area.liveStreamsAndRooms'],
  ['member_access', 'contact.area.memberAccess'],
  ['paywalls', 'contact.area.paywalls'],
  ['posts_and_comments', 'contact.area.postsAndComments'],
  ['settings', 'contact.area.settings'],
  ['other', 'contact.area.other'],
];

/** Nothing is chosen at first, and can be again. */
const toOptions = (list: [string, TextKey][]): SelectOption[] =>
  [['', 'contact.selectAnOption'] as const, ...list].map(([key, text]) => ({
    key,
    value: t(text),
  }));

export const getTypeOptions = () => toOptions(types);
export const getAreaOptions = () => toOptions(areas);
