import { useEffect, useState } from 'react';
import { AudioController } from '@/components/playback/AudioController';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import type { AvailableShow } from './AvailableShow';
import { PreviewWindow, type PreviewWindowProps } from './PreviewWindow';
import { type PreviewKind, useAvailableShowForPreview$ } from './useAvailableShowForPreview$';

export interface FloatingCanvasViewProps extends Omit<PreviewWindowProps, 'show' | 'onClose'> {
  sellerId: string;
  currentSeller?: CurrentShowOf<'seller'>;
  /** The kinds of previews that can show; all by default. Must be the same array in every render. */
  types?: readonly PreviewKind[];
  onClosed?: () => void;
}

/** A small floating window that previews one of the seller's shows or videos. Once closed, it stays closed. */
export const FloatingCanvasView = ({
  sellerId,
  currentSeller,
  types,
  onClosed,
  ...window
}: FloatingCanvasViewProps) => {
  const show$ = useAvailableShowForPreview$(sellerId, currentSeller, { types });
  const [show, setShow] = useState<AvailableShow>();
  const [isClosed, setIsClosed] = useState(false);
  useEffect(() => {
    const following = show$.subscribe(setShow);
    return () => following.unsubscribe();
  }, [show$]);

  const hasNoVideo = show?.type === 'replay' && !show.currentShow.liveStream.masterPlaylist;
  if (isClosed || !currentSeller || !show || hasNoVideo) return null;
  return (
    <AudioController>
      <PreviewWindow
        {...window}
        show={show}
        onClose={() => {
          setIsClosed(true);
          onClosed?.();
        }}
      />
    </AudioController>
  );
};
