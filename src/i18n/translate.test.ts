import { getLocales } from 'expo-localization';

import { startLanguage, t } from './translate';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

test('english', () => {
  jest.mocked(getLocales).mockReturnValue([]);
  startLanguage();
  expect(t('post.comments', { count: 0 })).toBe('0 comments');
  expect(t('post.comments', { count: 1 })).toBe('1 comment');
  expect(t('codeVerification.description', { email: 'a$&@b.c' })).toBe(
    'We sent a verification code to a$&@b.c',
  );
});
