import type { LoginOptions } from '@/appComponents/login/LoginOptions';

/** Params of an onboarding step, which calls `onComplete` when the user finishes or skips it. */
export interface StepParams {
  onComplete?: () => void;
}
export interface LoginParams extends Omit<LoginOptions, 'type' | 'proactively'> {
  /** Called after the sign-in and the questions that follow it. */
  onFinish?: () => void;
}
export interface SmsParams {
  /** Signs in with the code that the user has received by text message. */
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
