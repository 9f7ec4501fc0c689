/** A seller's ticket. */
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
/** A buyer's case; `orderId` is empty when it concerns no order. */
export interface SupportCase {
  issue: string;
  issueDetails: string;
  orderId: string;
  screenshots: string[];
}
