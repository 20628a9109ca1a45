import { getLocales } from 'expo-localization';

import { getDeviceLanguage } from '@/device/language/language';

import { getDateFnsLocale } from './dates';
import { setLanguage, t, type TextKey, type TextValues } from './translate';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

test.each([
  [['pt', 'en'], 'Cancelar', 'pt-BR'],
  [['es', 'pt'], 'Cancel', 'en-US'],
  [[], 'Cancel', 'en-US'],
])('a device with the languages %j shows "%s" and dates of %s', (languageCodes, text, dates) => {
  jest
    .mocked(getLocales)
    .mockReturnValue(languageCodes.map((languageCode) => ({ languageCode })) as never);
  setLanguage(getDeviceLanguage());
  expect(t('common.cancel')).toBe(text);
  expect(getDateFnsLocale().code).toBe(dates);
});

test.each<[TextKey, TextValues | undefined, english: string, portuguese: string]>([
  ['post.comments', { count: 0 }, '0 comments', '0 comentários'],
  ['post.comments', { count: 1 }, '1 comment', '1 comentário'],
  ['post.comments', { count: 2000000 }, '2000000 comments', '2000000 comentários'],
  ['post.polls.results', { count: 1, votes: 1 }, '1 vote', '1 voto'],
  ['inviteMembers.inviteSuccess.other', undefined, 'Invites sent', 'Convites enviados'],
  // A count in a text that has no plural forms.
  ['chat.sourceDescription', { count: 1 }, '1 source', '1 fonte'],
  ['home.noCourses', undefined, 'No Courses yet', 'No Courses yet'],
  ['feed.in', undefined, ' in ', ' em '],
  [
    'codeVerification.description',
    { email: 'ana@kovalo.example' },
    'We sent a verification code to ana@kovalo.example',
    'Enviamos um código de verificação para ana@kovalo.example',
  ],
  // What a member chose as a name stays as it is, whatever it looks like.
  [
    'course.welcome',
    { name: "<b>$& {{name}} $t(common.cancel)'" },
    "Welcome, <b>$& {{name}} $t(common.cancel)'.",
    "Boas-vindas, <b>$& {{name}} $t(common.cancel)'.",
  ],
])('%s with %j', (key, values, english, portuguese) => {
  setLanguage('en');
  expect(t(key, values)).toBe(english);
  setLanguage('pt');
  expect(t(key, values)).toBe(portuguese);
});

test.each([
  ['new_badge', 'Badge 3: new'],
  ['mention', 'Mentions'],
])('the activity type %s, which only the server may know, shows "%s"', (type, text) => {
  setLanguage('en');
  expect(t(`notifications.newActivity.${type}`, { x: 3 }, 'Badge {{x}}: new')).toBe(text);
});
