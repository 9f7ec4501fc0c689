import { useRef } from 'react';
import { useDraft } from '@/components/modals/useDraft';
import type { CameraRouteParams, CapturedMedia } from '@/components/navigation/cameraParams';
import { closeWithPageBeneath } from '@/components/navigation/closeWithPageBeneath';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

export type OnCaptured = (uri: string, media: CapturedMedia) => void;

/** Returns a function that shows a photo or video for confirmation, closes the camera, and then calls `onSelected`. */
export const useReturnCapture = ({
  skipConfirmation,
  hasUnsaved = false,
  onSelected,
  onPageViewed,
}: CameraRouteParams) => {
  const navigation = useAppModalNavigation();
  const isClosing = useRef(false);
  const endDraft = useDraft(hasUnsaved);

  const closeAndReturn = (close: () => Promise<void> | void, uri: string, media: CapturedMedia) => {
    if (isClosing.current) return;
    isClosing.current = true;
    endDraft();
    // On wide screens the pages close only when the preview's exit animation has ended.
    const hasLeft = new Promise((resolve) => navigation.addListener('beforeRemove', resolve));
    Promise.all([hasLeft, close()])
      .then(() => onSelected?.(uri, media))
      .catch(onErrorAlert);
  };

  return usePersistFn((uri: string, media: CapturedMedia) => {
    // Leaving the page ends a recording, which still yields a file: ignore it.
    if (!navigation.isFocused()) return;
    if (skipConfirmation) return closeAndReturn(navigation.goBack, uri, media);
    navigation.push('_mediaPreview', {
      type: media.type,
      url: uri,
      onPageViewed: (events) => onPageViewed?.(events, 'preview'),
      onRetake: (preview) => preview.isFocused() && preview.goBack(),
      onConfirm: (url, preview) =>
        preview.isFocused() && closeAndReturn(() => closeWithPageBeneath(preview), url, media),
    });
  });
};
