/** A promotional page of the marketplace itself: `appGlobal/{id}`. */
export interface Promotion {
  id: string;
  title: string;
  enabled: boolean;
  avatar?: string;
  coverImage?: string;
  video?: string;
}
