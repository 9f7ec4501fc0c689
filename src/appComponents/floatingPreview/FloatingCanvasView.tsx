import { useEffect, useState } from 'react';
import { AudioController } from '@/components/playback/AudioController';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import type { AvailableShow } from './AvailableShow';
import { PreviewWindow, type PreviewWindowProps } from './PreviewWindow';
import { type PreviewKind, useAvailableShowForPreview$ } from './useAvailableShowForPreview$';

export interface FloatingCanvasViewProps extends Omit<PreviewWindowProps, 'show' | 'onClose'> {
  sellerId: string;
  currentSeller?: CurrentShowOf<'seller'>;
  /** All kinds unless it names some; the same list in every render. */
  types?: readonly PreviewKind[];
  onClosed?: () => void;
}

/** A small window over a page, with what the seller has to watch. Once closed it stays closed. */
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

  const isWithoutFilm = show?.type === 'replay' && !show.currentShow.liveStream.masterPlaylist;
  if (isClosed || !currentSeller || !show || isWithoutFilm) return null;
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
