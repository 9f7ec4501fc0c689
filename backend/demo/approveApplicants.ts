import { answerLater } from '@backend/functions/answerLater';
import { approveApplication } from '@backend/handlers/stores/approveApplication';
import type { Hub } from '@backend/hub/hub';
import { ApplicationStatus } from '@/api/enums/sellerApplications';

/** No staff looks at the local market: whoever applies to sell is approved after a short while. */
export const approveApplicants = (hub: Hub) =>
  answerLater(hub, {
    collection: 'appSellerApplications',
    status: ApplicationStatus.Submitted,
    delay: 8000,
    answer: (id) => approveApplication(hub, id),
  });
