/** What goes out with a link. */
export interface ShareAsset {
  type: 'image' | 'video';
  uri: string;
}
