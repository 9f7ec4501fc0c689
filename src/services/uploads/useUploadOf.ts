import { useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { type AssetType, uploadFile } from './uploadFile';
import type { PickedAsset } from './usePickAsset';

/** Uploads the file that the user chooses. `onPress` resolves to undefined without a choice, or if the upload fails. */
export const useUploadOf = (type: AssetType, choose: () => Promise<PickedAsset>) => {
  const [loading, setLoading] = useState(false);
  const onPress = usePersistFn(async () => {
    const asset = await choose();
    if (asset.cancelled) return undefined;
    setLoading(true);
    try {
      return await uploadFile({ uri: asset.uri, type });
    } catch (failure) {
      onErrorAlert(failure);
      return undefined;
    } finally {
      setLoading(false);
    }
  });
  return { loading, onPress };
};
