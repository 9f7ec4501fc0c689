import { firstValueFrom } from 'rxjs';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { publicConfigQuery$ } from '@/services/publicConfig/publicConfigQuery$';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import type { OnboardingStep } from './OnboardingStep';

/** Asks accounts without a phone number for one, if they were created after the date in the public config. */
export const connectPhoneNumber = {
  flow: '_auth',
  screen: 'connectPhoneNumber',
  resolver: async (uid: string) => {
    if (getCurrentUser()?.phoneNumber) return false;
    const createdAt = (await userProfileDoc(uid).get()).data()?.createdAt;
    const { force_merge_account_for_signup_after: since } = await firstValueFrom(publicConfigQuery$);
    return !!createdAt && !!since && createdAt.toMillis() > since.toMillis();
  },
} satisfies OnboardingStep;
