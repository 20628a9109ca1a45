/*
 * Checks which picture `getCommunityLogoSource` picks for each mix of images, theme and branded
 * icon, by comparing the `uri` that comes back, or undefined where no picture fits.
 */
import { getCommunityLogoSource } from './communityLogo';

const all = {
  icon_url: 'icon',
  logo_url: 'logo',
  dark_icon_url: 'dark icon',
  dark_logo_url: 'dark logo',
};
/**
 * The empty dark icon counts as none, so at night the choice falls through to the community's own
 * images.
 */
const branded = { community_icon_light_url: 'branded', community_icon_dark_url: '' };

test.each([
  ['the dark icon comes first at night', all, true, 'dark icon'],
  ['then the dark logo, before the light icon', { ...all, dark_icon_url: '' }, true, 'dark logo'],
  ['a community without dark images', { icon_url: '', logo_url: 'logo' }, true, 'logo'],
  ['dark images stay out of the light theme', { dark_icon_url: 'dark icon' }, false, undefined],
  ['the icon comes first by day', all, false, 'icon'],
  ['no community', null, true, undefined],
])('%s', (_case, community, isDark, uri) => {
  expect(getCommunityLogoSource(community, isDark)?.uri).toBe(uri);
});

test('the icon of a branded build wins where there is one', () => {
  expect(getCommunityLogoSource(null, false, branded, true)?.uri).toBe('branded');
  expect(getCommunityLogoSource(all, true, branded, true)?.uri).toBe('dark icon');
  // Without the fourth argument `isBrandedApp` is false, and the branded icon is ignored.
  expect(getCommunityLogoSource(all, false, branded)?.uri).toBe('icon');
});
