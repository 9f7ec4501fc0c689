import { useCallback } from 'react';
import { useVideoConfig } from '@/services/publicConfig/useVideoConfig';
import { type PreSignedUpload, uploadToS3PreSignedUrl } from './uploadToS3PreSignedUrl';

/** Uploads a clip's video, compressed as the public config says unless the caller says otherwise. */
export const useUploadToS3PreSignedUrl = () => {
  const configured = useVideoConfig()?.kes_clips?.compression;
  return useCallback(
    (upload: PreSignedUpload) => {
      const compression = { ...configured, ...upload.compression };
      return uploadToS3PreSignedUrl({
        ...upload,
        compression,
        shouldCompress: Object.keys(compression).length > 0,
      });
    },
    [configured],
  );
};
