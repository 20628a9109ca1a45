/*
 * Builds the settings records of the sample's branded app: its look and logos, its onboarding
 * pages and its home tabs. The builders get their pictures through sampleFile, which files them
 * among the world's attachments, so a call changes the world as well as returning a record. Where
 * a record shows a picture, it points to it by signed id and carries the attachment beside it,
 * because the id alone holds no url.
 */
import type { BrandedMobileApp, HomeTabsSettings } from '../../src/data/session/brandedRecords';
import type { OnboardingSettings } from '../../src/data/session/onboardingRecords';
import type { HomeTabKind } from '../../src/data/session/records';
import type { World } from '../world/types';
import { customBlocks } from './customPages';
import { sampleFile } from './files';

const COMMUNITY = 'makers';
const value = <T>(content: T) => ({ value: content });

export function brandedMobileApp(world: World): BrandedMobileApp {
  const images = {
    community_logo_light: `logos/${COMMUNITY}-logo.webp`,
    community_logo_dark: `logos/${COMMUNITY}-logo-dark.webp`,
    community_icon_light: `logos/${COMMUNITY}-icon.webp`,
    community_icon_dark: `logos/${COMMUNITY}-icon.webp`,
  };
  // Both icon entries name one file, so sampleFile gives the same record twice and the attachments
  // below list it twice. The pairs keep their names because config is keyed by them.
  const files = Object.entries(images).map(
    ([name, file]) => [name, sampleFile(world, file)] as const,
  );
  return {
    config: {
      can_register: true,
      terms_of_service_url: `http://${COMMUNITY}.${world.host}/terms`,
      custom_signup_url: null,
      meta_tracking_enabled: false,
      ...Object.fromEntries(files.map(([name, { signed_id }]) => [name, { signed_id }])),
    },
    attachments: files.map(([, { signed_id, url }]) => ({ signed_id, url })),
    theme: {
      brand_color_light_mode: '#C2410C',
      brand_color_dark_mode: '#FB923C',
      button_text_color_light: '#FFFFFF',
      button_text_color_dark: '#1F1208',
    },
  };
}

const onboardingPages = [
  [
    'Make things, meet people',
    'A workshop that fits into your pocket.',
    'Next',
    'photos/bench.webp',
  ],
  [
    'Learn by doing',
    'Short courses, patient mentors, honest mistakes.',
    'Next',
    'photos/chair.webp',
  ],
  ['Come to a Loft night', 'Soup at eight, stories until late.', 'Let’s go', 'photos/night.webp'],
] as const;

export function onboardingSettings(world: World): OnboardingSettings {
  const pages = onboardingPages.map(([headline, subtitle, button, picture], order) => {
    const file = sampleFile(world, picture);
    const props = {
      headline: value(headline),
      subtitle: value(subtitle),
      buttonText: value(button),
      image: value({ signed_id: file.signed_id }),
    };
    return {
      content: { meta: { order }, props: { children: value([{ props }]) } },
      inline_attachments: [file],
    };
  });
  // Gives an object keyed by place, not an array: the three pages come out under 0, 1 and 2, the
  // same numbers as their meta.order.
  return { id: 12, enabled: true, pages: Object.fromEntries(pages.entries()) };
}

export function homeTabsSettings(world: World): HomeTabsSettings {
  const kinds: HomeTabKind[] = ['feed', 'courses', 'events', 'members', 'leaderboard', 'spaces'];
  const pages: HomeTabsSettings['pages'] = {};
  for (const [order, kind] of kinds.entries()) {
    const name = kind[0]!.toUpperCase() + kind.slice(1);
    // Key 1 is left for the custom tab below, so these keys start at 2, while order starts at 1
    // because the custom tab has 0. So feed gets key 2 and order 1, and spaces gets key 7 and
    // order 6.
    pages[order + 2] = {
      content: {
        meta: {
          isDefaultPage: true,
          kind,
          name,
          type: 'hometabs',
          order: order + 1,
          isInNav: true,
        },
      },
      inline_attachments: [],
    };
  }
  // Here content has to stay above inline_attachments: customBlocks files its photos in the world
  // while content is built, and the filter then finds them by their url, along with photos that
  // earlier calls have added.
  pages[1] = {
    content: {
      meta: {
        isDefaultPage: false,
        kind: 'custom',
        custom_name: 'Today',
        type: 'hometabs',
        order: 0,
        isInNav: true,
      },
      props: { children: value(customBlocks(world)) },
    },
    inline_attachments: [...world.attachments.values()].filter(({ url }) =>
      url.includes('/media/photos/'),
    ),
  };
  return { enabled: true, admin_preview_enabled: false, pages };
}
