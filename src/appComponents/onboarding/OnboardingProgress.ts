interface AuthPhase {
  type: 'auth';
  step: 'phone' | 'connect-phone' | 'sms-code-verify' | 'connect-phone-sms-code-verify' | 'password';
  uid?: string;
}
interface BasicInfoPhase {
  type: 'basic-info';
  step: 'name-info' | 'email' | 'username';
  uid?: string;
}
interface ExtraInfoPhase {
  type: 'extra-info';
  step: 'invite-code' | 'avatar';
  uid?: string;
}
/**
 * A page of the sign-up. It is stored, so that the next launch can resume at this page, or at the first page of its
 * phase.
 */
export type OnboardingPhase = AuthPhase | BasicInfoPhase | ExtraInfoPhase;

export interface OnboardingProgress {
  version: '1.0';
  phase: OnboardingPhase;
}
