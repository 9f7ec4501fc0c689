/** A page of the market's own: `appGlobal/{id}`. */
export interface Promotion {
  id: string;
  title: string;
  enabled: boolean;
  avatar?: string;
  coverImage?: string;
  video?: string;
}
