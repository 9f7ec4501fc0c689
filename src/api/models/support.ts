/** A support request from a seller. */
export interface CreateTicketRequest {
  issue: string;
  issueOption: string;
  detail: string;
  images: string[];
  orderId?: string;
}
export interface TicketIssueOption {
  id: string;
  value: string;
  name: string;
}
/** A support request from a buyer. `orderId` is empty if it isn't about an order. */
export interface SupportCase {
  issue: string;
  issueDetails: string;
  orderId: string;
  screenshots: string[];
}
