/** A picture or video that is shared together with a link. */
export interface ShareAsset {
  type: 'image' | 'video';
  uri: string;
}
