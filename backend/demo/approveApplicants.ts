import { handleLater } from '@backend/functions/handleLater';
import { approveApplication } from '@backend/handlers/stores/approveApplication';
import type { Hub } from '@backend/hub/hub';
import { ApplicationStatus } from '@/api/enums/sellerApplications';

/** Approves every application to sell after a few seconds: the local backend has no staff to review it. */
export const approveApplicants = (hub: Hub) =>
  handleLater(hub, {
    collection: 'appSellerApplications',
    status: ApplicationStatus.Submitted,
    delay: 8000,
    handle: (id) => approveApplication(hub, id),
  });
