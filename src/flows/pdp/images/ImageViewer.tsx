import { FullScreenPhotoViewer } from '@/components/photoViewer/FullScreenPhotoViewer';

interface ImageViewerProps {
  images: string[];
  index?: number;
  show: boolean;
  shareButton?: boolean;
  onDismiss: () => void;
}

export const ImageViewer = ({ images, shareButton = true, ...viewer }: ImageViewerProps) => (
  <FullScreenPhotoViewer photos={images} hideShareButton={!shareButton} {...viewer} />
);
