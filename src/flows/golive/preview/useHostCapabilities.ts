import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';

/** What the signed-in seller may offer in a show. */
export const useHostCapabilities = () => {
  const { features, nftContracts, patreonIdentifier } = useCurrentUserReadonlyProfile() ?? {};
  const isCreator = useIsCreator();
  return {
    isPickupEnabled: features?.pickup === true && !isCreator,
    hasNftGate: !!nftContracts?.length,
    hasPatreonGate: !!patreonIdentifier,
  };
};
