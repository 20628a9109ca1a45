/*
 * Checks two parts of the sign-in flow that need no screen: the pattern that decides which typed
 * addresses pass, and the step that turns onboarding records into a sorted list of plain values.
 */
import { EMAIL_REGEX } from '@/utils/emailRegex';

import { getOnboardingPages } from './onboardingPages';

test.each([
  ['a.b+c%d_e-f@mail.kovalo.co', true],
  ['a@b-c.org', true],
  ['a@b.c', false],
  ['a@-b.org', false],
  ['a@b_c.org', false],
  [' a@b.org', false],
  ['a@b.org ', false],
  ['a"b@c.org', false],
])('%j is an address: %s', (text, isAddress) => {
  expect(EMAIL_REGEX.test(text)).toBe(isAddress);
});

test('onboarding pages come in their own order, without those that could not be drawn', () => {
  const page = (order: number | undefined, headline: string) => ({
    content: {
      meta: { order },
      props: { children: { value: [{ props: { headline: { value: headline } } }] } },
    },
  });
  // Page 3 has no order and counts as 0, so the result runs 0, 1, 2 whatever the keys say; page 4
  // has no content and drops out.
  const pages = getOnboardingPages({
    id: 1,
    enabled: true,
    pages: { 9: page(2, 'last'), 3: page(undefined, 'first'), x: page(1, 'second'), 4: {} },
  });
  expect(pages.map(({ headline }) => headline)).toEqual(['first', 'second', 'last']);
  expect(pages[0]).toMatchObject({ subtitle: '', imageUrl: undefined });
});
