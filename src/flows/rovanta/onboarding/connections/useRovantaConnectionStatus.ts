import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';

/** The service sets it once the seller has connected the accounts in the dashboard. */
export const useRovantaConnectionStatus = () => useCurrentUserPrivateProfile()?.rovanta?.connectionStatus;
