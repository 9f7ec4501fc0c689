import type { LoginOptions } from '@/appComponents/login/LoginOptions';

/** What a step of the onboarding is given: it calls back once the user is done with it, or skips it. */
export interface StepParams {
  onComplete?: () => void;
}
export interface LoginParams extends Omit<LoginOptions, 'type' | 'proactively'> {
  /** Once the sign-in and what follows from it are over. */
  onFinish?: () => void;
}
export interface SmsParams {
  /** Signs in with the code from the phone. */
  _confirmation: (code: string) => Promise<unknown>;
}

export type AuthParamList = {
  login: LoginParams | undefined;
  loginEmailForDevOnly: Pick<LoginParams, 'skipOnboarding' | 'avatar' | 'onFinish'> | undefined;
  sms: SmsParams;
  connectPhoneNumber: StepParams | undefined;
  username: StepParams | undefined;
  edit: StepParams | undefined;
  avatar: StepParams | undefined;
  inviteCode: StepParams | undefined;
};
