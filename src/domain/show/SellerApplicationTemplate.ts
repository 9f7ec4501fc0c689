/** `showEvents/{id}/sellerApplicationsTemplates/{id}`: one way for sellers to join an event. */
export interface SellerApplicationTemplate {
  id: string;
  name: string;
  image?: string;
  /** Markdown. */
  description?: string;
  active?: boolean;
}
