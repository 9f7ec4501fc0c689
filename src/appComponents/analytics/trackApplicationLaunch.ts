import { format } from 'date-fns/format';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import AppStorage, { Key } from '@/services/storage/AppStorage';

const countToday = async () => {
  const days = await AppStorage.getJSONData<Record<string, number>>(Key.DailyLaunchCount);
  const today = format(new Date(), 'yyyy-MM-dd');
  await AppStorage.storeJSONData(Key.DailyLaunchCount, { ...days, [today]: (days?.[today] ?? 0) + 1 });
};

/** Counts and reports an app launch. Today's launches are also counted separately. */
export const trackApplicationLaunch = async () => {
  await countToday();
  const counter = ((await AppStorage.getNumberData(Key.LaunchCount)) ?? 0) + 1;
  AnalyticEvents.default.appLaunched({ counter });
  await AppStorage.storeNumberData(Key.LaunchCount, counter);
  OnboardingStateManager.shared.appLaunchedWithCounter(counter);
};
