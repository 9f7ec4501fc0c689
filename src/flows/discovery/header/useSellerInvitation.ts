import { useGetAppSellerApplicationStatus } from '@/appComponents/sellerApplication/useGetAppSellerApplicationStatus';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { sellerInvitation } from './sellerInvitation';

export const useSellerInvitation = () =>
  sellerInvitation(useCurrentUserProfile(), useGetAppSellerApplicationStatus());
