import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AudioController } from '@/components/playback/AudioController';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import type { AvailableShow } from './AvailableShow';
import { PreviewWindow } from './PreviewWindow';
import { type PreviewKind, useAvailableShowForPreview$ } from './useAvailableShowForPreview$';

export interface FloatingCanvasViewProps {
  sellerId: string;
  currentSeller?: CurrentShowOf<'seller'>;
  /** All kinds unless it names some; the same list in every render. */
  types?: readonly PreviewKind[];
  /** Of the place in which the window may be moved. */
  containerWidth: number;
  shouldPlay?: boolean;
  /** What a tap opens. */
  onPress?: (show: AvailableShow) => void;
  onClosed?: () => void;
  style?: StyleProp<ViewStyle>;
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
