/** The outcome of a share, as the phone reports it. */
export interface ShareResult {
  success?: boolean;
}
