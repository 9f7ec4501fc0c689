import type { Credential } from '@/services/cloud';

export interface PhoneNumberPageParams {
  /** Returns an earlier sign-in with another provider, whose account will get the phone number. */
  provideContinueWithCredential?: () => Credential;
  continueWithScene?: 'apple' | 'facebook';
}

export interface SmsCodePageParams extends Pick<PhoneNumberPageParams, 'provideContinueWithCredential'> {
  /** Resolves once the user is signed in and the next page is open. */
  onVerify: (code: string) => Promise<void>;
  onResendCode: () => Promise<void>;
}

export type OnboardingParamList = {
  _gettingStarted: undefined;
  _phoneNumber: PhoneNumberPageParams | undefined;
  _password: undefined;
  _smsCode: SmsCodePageParams;
  _nameInfo: undefined;
  _email: undefined;
  _username: undefined;
  _inviteCode: undefined;
  _avatar: undefined;
  _completed: undefined;
};
