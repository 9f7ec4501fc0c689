/** What stores sell and users are interested in: `categories/{id}`. */
export interface Category {
  id: string;
  title: string;
  name?: string;
  /** Names the category in addresses. */
  slug: string;
  imageUrl: string;
  enabled?: boolean;
  /** Its place among the others; 0 without it. */
  sort?: number;
}
