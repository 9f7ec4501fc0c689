export interface GuestAccountSmsCodeParams {
  /** Where the code was sent to. */
  phoneNumber: string;
  /** Decides what comes next: the page doesn't close by itself, but by `close`. */
  onVerify: (code: string, close: () => void) => Promise<unknown>;
  /** Takes the id of a fresh element for the captcha. */
  onResendCode: (captchaId: string) => Promise<unknown>;
  /** The guest has left without a verified code, by whatever way. */
  onCancel?: () => void;
}
export interface GuestAccountCreationSuccessParams {
  phoneNumber?: string;
  email?: string;
}
