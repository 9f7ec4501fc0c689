import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';

export const useDefaultProductTaxCode = () =>
  useCurrentUserPrivateProfile()?.defaultProductTaxCode || undefined;
