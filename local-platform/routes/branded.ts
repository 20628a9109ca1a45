import { brandedMobileApp, homeTabsSettings, onboardingSettings } from '../sample/branded';
import { customPage } from '../sample/customPages';
import type { Api } from '../server/api';

/** What a branded build reads; the first two are asked before the sign-in. */
export function brandedRoutes({ open, person }: Api) {
  open.get('/v3/onboarding_settings', ({ world }) => onboardingSettings(world));
  open.get('/v3/branded_mobile_app', ({ world }) => brandedMobileApp(world));
  open.get('/v3/branded_mobile_apps/pages/:settingType/:screenId', ({ world, params }) => ({
    id: params.screenId,
    blocks: customPage(world, params.screenId!),
  }));

  person.get('/v3/home_tabs_settings', ({ world }) => homeTabsSettings(world));
  person.get('/v3/welcome_spaces', ({ world }) =>
    world.communities[0]!.spaces.slice(0, 2).map(({ id, name }) => ({ id, name })),
  );
  person.get('/v3/welcome_data', ({ world }) => ({
    welcome_data: {
      screens: { new_member_screen_id: 'about', regular_member_screen_id: null },
      spaces: {
        new_member_space_id: world.communities[0]!.spaces[0]!.id,
        regular_member_space_id: null,
      },
    },
  }));
}
