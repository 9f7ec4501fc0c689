import type { AssetType } from './uploadFile';
import { usePickAsset } from './usePickAsset';
import { useUploadOf } from './useUploadOf';

export const usePickAndUploadAsset = (type: AssetType = 'photo') => {
  const pick = usePickAsset(type);
  return useUploadOf(type, () => pick());
};
