/** What the phone tells of a share. */
export interface ShareResult {
  success?: boolean;
}
