import type { Credential } from '@/services/cloud';

export interface PhoneNumberPageParams {
  /** Another sign-in that came first: the number secures its account. */
  provideContinueWithCredential?: () => Credential;
  continueWithScene?: 'apple' | 'facebook';
}

export interface SmsCodePageParams extends Pick<PhoneNumberPageParams, 'provideContinueWithCredential'> {
  /** Fulfils once the user is signed in and has been sent on. */
  onVerify: (code: string) => Promise<void>;
  onResendCode: () => Promise<void>;
}

/** The pages of the sign-up by name. */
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
