import { use, useCallback } from 'react';
import { ImageViewerContext, type ImageViewerRequest } from './ImageViewerContext';

export const usePreviewImage = () => {
  const request$ = use(ImageViewerContext)?.request$;
  return useCallback((request: ImageViewerRequest) => request$?.next(request), [request$]);
};
