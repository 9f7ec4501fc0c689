/** A product category, stored in `categories/{id}`. Stores and users' interests refer to it. */
export interface Category {
  id: string;
  title: string;
  name?: string;
  /** Identifies the category in URLs. */
  slug: string;
  imageUrl: string;
  enabled?: boolean;
  /** The position among the categories; 0 if missing. */
  sort?: number;
}
