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
  /** Width of the options column beside the pictures; undefined if the page has no such column. */
  choicesWidth?: number;
}

/** The height of the bar with the buy buttons, in design units. */
const BUY_BUTTONS = 100;
const reelAlone: PreviewKind[] = ['storeReel'];

/** True if this seller's reel is shown for the first time in this session. */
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
  // On wide layouts the video starts on top of the pictures: at its default position it would cover the product's
  // options.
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

/** A floating video that introduces the store to a user who opened one of its products directly. */
export const StoreReelPreview = (props: StoreReelPreviewProps) =>
  props.show.store.evergreenVideo?.videoURL && <Reel {...props} />;
