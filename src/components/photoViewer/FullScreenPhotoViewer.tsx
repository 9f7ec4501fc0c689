import { memo, Suspense } from 'react';
import { lazy } from '@/components/navigation/lazy';

const PhotoBrowser = lazy(async () => ({ default: (await import('./PhotoBrowser')).PhotoBrowser }));

interface FullScreenPhotoViewerProps {
  photos: string[];
  /** The picture to start with. */
  index?: number;
  show: boolean;
  hideShareButton?: boolean;
  onDismiss: () => void;
}

export const FullScreenPhotoViewer = memo(
  ({ photos, index = 0, show, hideShareButton, onDismiss }: FullScreenPhotoViewerProps) =>
    show && (
      <Suspense>
        <PhotoBrowser photos={photos} index={index} hideShareButton={hideShareButton} onDismiss={onDismiss} />
      </Suspense>
    ),
);
