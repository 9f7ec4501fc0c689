import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';

export const useIsRovantaEnabledForCurrentSeller = () => {
  const rovanta = usePublicConfig()?.rovanta;
  const isAdmitted = useCurrentUserReadonlyProfile()?.features?.rovanta;
  return Boolean(rovanta?.enabled_in_app && (rovanta.enabled_for_all_sellers_by_default || isAdmitted));
};
