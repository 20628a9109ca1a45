import { getStorageData, setStorageData } from '@/api/storage';
import type { OnboardingSettings } from '@/data/session/onboardingRecords';

export type { OnboardingSettings };

const getMarkKey = ({ id }: OnboardingSettings) => `onboarding_${id}`;

/** True while the community offers its onboarding and this device has not seen it yet. */
export async function isOnboardingDue(onboarding: OnboardingSettings): Promise<boolean> {
  if (onboarding.enabled !== true) return false;
  return !(await getStorageData(getMarkKey(onboarding)));
}

export const markOnboardingSeen = (onboarding: OnboardingSettings) =>
  setStorageData(getMarkKey(onboarding), 'true');
