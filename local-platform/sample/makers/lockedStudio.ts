/*
 * Produces the two decorated parts of spaces: the blocks shown in front of the locked studio and
 * the welcome banner for the events space. Both are functions because media addresses and
 * formatted text come from the sampler and depend on the community. The builder calls them once
 * the spaces exist and stores the results on the space rows.
 */
import type {
  LockScreenBlock,
  PaywallPrice,
  SpaceWelcomeBanner,
} from '../../../src/data/spaces/lockScreenRecords';
import type { CommunityState } from '../../world/types';
import type { Sampler } from '../sampler';

/**
 * One object shared by both plans, so changing it through one would change the other. The const
 * assertion keeps the literal types that the price records can ask for.
 */
const euro = { code: 'eur', symbol: '€', smallest_unit: 'decimal', direction: 'ltr' } as const;

/** What the private studio shows to those who are not in yet. */
export function lockedStudio(sampler: Sampler, community: CommunityState): LockScreenBlock[] {
  // Derives what follows from id and name: 'Studio monthly' with id 41 gets the path
  // studio-monthly and price id 410. Renaming a plan therefore changes its checkout path as well.
  // The price is spread after the id, so an id inside it would win.
  const plan = (id: number, name: string, more: string, price: PaywallPrice) => ({
    id,
    display_name: name,
    description: more,
    currency: euro,
    checkout_path: name.toLowerCase().replaceAll(' ', '-'),
    web_paywall_price: { id: id * 10, ...price },
  });
  // The array runs from banner to description to plans. The banner and the description share
  // record id 1, so a block is told apart by its type together with the id. Only the monthly plan
  // adds mobile fields around the shared ones.
  return [
    {
      type: 'banner',
      record_id: 1,
      data: {
        heading: 'A quiet room for people who sell what they make',
        description: 'Prices, contracts, difficult clients, and a sofa.',
        background_image: sampler.media('photos/night.webp'),
        overlay_color: '#191b1f',
        heading_color: '#ffffff',
        text_color: '#e5e7eb',
        button_background_color: '#C2410C',
        button_label: 'Ask for a tour',
        button_link: `http://${community.host}/cta/tour`,
      },
    },
    {
      type: 'description',
      record_id: 1,
      data: sampler.write(
        community,
        'Every week one of us opens their books. **Nothing leaves the room**, apart from better invoices.',
      ),
    },
    {
      type: 'paywalls',
      record_id: 2,
      data: {
        paywalls: [
          {
            ...plan(41, 'Studio monthly', 'Stay as long as it helps.', {
              amount: 1250,
              price_type: 'subscription',
              interval: 'monthly',
              trial_days: 7,
              scenario: 'trial_then_value',
            }),
            // Sold in the app store as well, by builds that have one.
            mobile_processor_id: 'studio',
            mobile_paywall_price: {
              price_type: 'subscription',
              interval: 'monthly',
              processor_id: 'monthly',
            },
            subtitle: 'Cancel with one tap',
            paywall_highlighted: true,
          },
          plan(42, 'Studio for good', 'One payment, one key.', {
            amount: 24_000,
            price_type: 'onetime',
            interval: 'Lifetime',
            scenario: 'value',
          }),
        ],
      },
    },
  ];
}

/**
 * The description passes through the sampler because it contains bold marks. Thumbnail and medium
 * point to different files, while medium and the main address are the same picture.
 */
export const welcomeBanner = (sampler: Sampler, community: CommunityState): SpaceWelcomeBanner => ({
  title: 'Come as you are, leave with a spoon',
  description: sampler.write(
    community,
    'Every evening is open to everybody. Bring something **half-finished**, it is the best ticket.',
  ),
  allow_close: true,
  is_video: false,
  cover_media: {
    url: sampler.media('photos/night.webp'),
    content_type: 'image/webp',
    image_variants: {
      thumbnail: sampler.media('photos/night-small.webp'),
      medium: sampler.media('photos/night.webp'),
    },
    metadata: { width: 1200, height: 800 },
  },
});
