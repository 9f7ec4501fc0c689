import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { PageScreen } from '@/components/navigation/wrapPage';
import { UserAvatarPage } from '@/flows/onboarding/avatar/UserAvatarPage';
import { CompletedPage } from '@/flows/onboarding/completed/CompletedPage';
import { EmailPage } from '@/flows/onboarding/email/EmailPage';
import { GettingStartedPage } from '@/flows/onboarding/gettingStarted/GettingStartedPage';
import { InviteCodePage } from '@/flows/onboarding/inviteCode/InviteCodePage';
import { NameInfoPage } from '@/flows/onboarding/name/NameInfoPage';
import { skipOnceSubmitted } from '@/flows/onboarding/name/skipOnceSubmitted';
import { EmailPasswordPage } from '@/flows/onboarding/password/EmailPasswordPage';
import { PhoneNumberPage } from '@/flows/onboarding/phoneNumber/PhoneNumberPage';
import { SmsCodePage } from '@/flows/onboarding/smsCode/SmsCodePage';
import { UsernamePage } from '@/flows/onboarding/username/UsernamePage';
import type { OnboardingParamList } from './OnboardingParamList';

export const OnboardingScreens: { [Name in keyof OnboardingParamList]: PageScreen } = {
  _gettingStarted: wrapNavigatorScreen(GettingStartedPage, { animation: 'none' }),
  _phoneNumber: wrapNavigatorScreen(PhoneNumberPage),
  _password: wrapNavigatorScreen(EmailPasswordPage),
  _smsCode: wrapNavigatorScreen(SmsCodePage),
  _nameInfo: wrapNavigatorScreen(skipOnceSubmitted(NameInfoPage)),
  _email: wrapNavigatorScreen(skipOnceSubmitted(EmailPage)),
  _username: wrapNavigatorScreen(skipOnceSubmitted(UsernamePage)),
  _inviteCode: wrapNavigatorScreen(InviteCodePage),
  _avatar: wrapNavigatorScreen(UserAvatarPage),
  _completed: wrapNavigatorScreen(CompletedPage),
};
