/** `showEvents/{id}/sellerApplicationsTemplates/{id}`: what sellers answer who want to join an event. */
export interface SellerApplicationTemplate {
  id: string;
  name: string;
  active?: boolean;
}
