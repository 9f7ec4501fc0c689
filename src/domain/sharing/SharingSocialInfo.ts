/** What a chat shows below a link. */
export interface SharingSocialInfo {
  title: string;
  description: string;
  /** Empty without a picture. */
  image: string;
}
