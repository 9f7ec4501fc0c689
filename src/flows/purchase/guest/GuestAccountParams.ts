export interface GuestAccountSmsCodeParams {
  /** Where the code was sent to. */
  phoneNumber: string;
  /** Must call `close` or open the next page: this page doesn't close by itself. */
  onVerify: (code: string, close: () => void) => Promise<unknown>;
  /** Called with the id of a new element for the captcha. */
  onResendCode: (captchaId: string) => Promise<unknown>;
  /** Called when the guest leaves the page without a verified code, in whatever way. */
  onCancel?: () => void;
}
export interface GuestAccountCreationSuccessParams {
  phoneNumber?: string;
  email?: string;
}
