import { useEffect, useState } from 'react';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import type { AvailableShow } from '@/appComponents/floatingPreview/AvailableShow';
import { FloatingCanvasView } from '@/appComponents/floatingPreview/FloatingCanvasView';
import type { PreviewKind } from '@/appComponents/floatingPreview/useAvailableShowForPreview$';
import { PublicFeaturesContextProvider } from '@/appComponents/publicFeatures/PublicFeaturesContextProvider';
import { useAdaptiveContainerWidth } from '@/components/layout/useAdaptiveContainerWidth';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import { useSessionId } from '@/services/identity/useSessionId';
import AppStorage from '@/services/storage/AppStorage';

interface StoreReelPreviewProps {
  show: CurrentShowOf<'seller'>;
  /** Of the column with the product's choices, where it has one of its own. */
  choicesWidth?: number;
}

/** The height of the bar at the product's end. */
const BUY_BUTTONS = 100;
const reelAlone: PreviewKind[] = ['storeReel'];

/** True the first time that the session meets the seller. */
const useIsNewInSession = (sellerId: string) => {
  const sessionId = useSessionId();
  const [isNew, setIsNew] = useState(false);
  useEffect(() => {
    const key = `${sessionId}.pdp_seller_ids`;
    let isCurrent = true;
    void AppStorage.getJSONData<string[]>(key).then((known) => {
      const met = known ?? [];
      if (!isCurrent || met.includes(sellerId)) return;
      setIsNew(true);
      void AppStorage.storeJSONData(key, [...met, sellerId]);
    });
    return () => {
      isCurrent = false;
      setIsNew(false);
    };
  }, [sessionId, sellerId]);
  return isNew;
};

const Reel = ({ show, choicesWidth = 0 }: StoreReelPreviewProps) => {
  const { rpx, isMobile } = useResponsiveContext();
  const containerWidth = useAdaptiveContainerWidth();
  const isNew = useIsNewInSession(show.seller.id);
  const openShow = useCommonAPI().useOpenShow();
  const [isPlaying, setIsPlaying] = useState(true);
  const open = (reel: AvailableShow) => {
    setIsPlaying(false);
    if (reel.type === 'seller')
      openShow(reel.currentShow, [], { reelOnly: true, onClosed: () => setIsPlaying(true) });
  };
  if (!isNew) return null;
  // On wide layouts the sizes are in view at once: it begins over the pictures.
  const start = { left: choicesWidth, up: isMobile || choicesWidth ? 0 : Number.POSITIVE_INFINITY };
  return (
    <PublicFeaturesContextProvider userId={show.seller.id} isSeller>
      <FloatingCanvasView
        sellerId={show.seller.id}
        currentSeller={show}
        types={reelAlone}
        containerWidth={containerWidth}
        bottomSpace={rpx(BUY_BUTTONS)}
        start={start}
        shouldPlay={isPlaying}
        onPress={open}
      />
    </PublicFeaturesContextProvider>
  );
};

/** Introduces the store to somebody who came straight to one of its products. */
export const StoreReelPreview = (props: StoreReelPreviewProps) =>
  props.show.store.evergreenVideo?.videoURL && <Reel {...props} />;
