import { getStorageData, setStorageData } from '@/api/storage';
import type { OnboardingSettings } from '@/data/session/onboardingRecords';

import { getOnboardingPages } from './onboardingPages';

export type { OnboardingSettings };

const getMarkKey = ({ id }: OnboardingSettings) => `onboarding_${id}`;

/** True while the community has pages to show and this device has not seen them yet. */
export async function isOnboardingDue(onboarding: OnboardingSettings): Promise<boolean> {
  if (onboarding.enabled !== true || getOnboardingPages(onboarding).length === 0) return false;
  return !(await getStorageData(getMarkKey(onboarding)));
}

export const markOnboardingSeen = (onboarding: OnboardingSettings) =>
  setStorageData(getMarkKey(onboarding), 'true');
