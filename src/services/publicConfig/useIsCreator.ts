import { StoreType } from '@/domain/enums/users';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

const everybodyCreates = safeMarkDevFlag(false);

export const useIsCreator = () =>
  useCurrentUserProfile()?.storeType === StoreType.Creator || everybodyCreates;
