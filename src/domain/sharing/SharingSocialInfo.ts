/** The preview of a link in chat apps. */
export interface SharingSocialInfo {
  title: string;
  description: string;
  /** Empty if there is no picture. */
  image: string;
}
