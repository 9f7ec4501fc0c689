import { useEffect, useState } from 'react';
import { type LayoutRectangle, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { LiveStream, LiveStreamUser } from '@/domain/show/LiveStream';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { placeStreamerBanners } from './placeStreamerBanners';
import { SellerBanner } from './SellerBanner';
import { type KeyboardReports, useLowerBannerFade } from './useLowerBannerFade';

const EDGE = 20;

const useWatcher = ({ primary }: LiveStream, guest: LiveStreamUser) => {
  const deviceId = useDeviceId();
  const isHost = useCurrentUserId() === primary.userId && deviceId === primary.device;
  if (isHost) return 'host';
  return deviceId === guest.device ? 'guest' : 'viewer';
};

export interface CanvasFloatingControlsProps extends KeyboardReports {
  liveStream: LiveStream;
  guest: LiveStreamUser;
  /** The video's left edge and height in the room. */
  visibleArea: { left: number; height: number };
  /** Phone layouts only: called with the layout of the guest's banner, and with undefined when it is removed. */
  onBannerBelowLayout?: (place: LayoutRectangle | undefined) => void;
}

/** Shows the streamers' names over their videos during a call: both on wide layouts, only the guest's on phone ones. */
export const CanvasFloatingControls = ({
  liveStream,
  guest,
  visibleArea,
  onBannerBelowLayout,
  ...keyboard
}: CanvasFloatingControlsProps) => {
  const { top } = useSafeAreaInsets();
  const isMobile = useIsMobileLayout();
  const fade = useLowerBannerFade(keyboard);
  const watcher = useWatcher(liveStream, guest);
  const tops = { upper: top + EDGE, topEdge: top, middle: visibleArea.height / 2 + 10 };

  const [layout, setLayout] = useState<LayoutRectangle>();
  useEffect(() => {
    if (!isMobile || !layout) return;
    // Browsers call `onLayout` only for a new size, not for a new position.
    onBannerBelowLayout?.({ ...layout, y: tops.middle });
    return () => onBannerBelowLayout?.(undefined);
  }, [isMobile, layout, tops.middle, onBannerBelowLayout]);

  return placeStreamerBanners({ watcher, isMobile, isHostKnown: !!liveStream.primary.userId }).map(
    ({ target, place }) => (
      <Animated.View
        key={target}
        onLayout={({ nativeEvent }) => target === 'secondary' && setLayout(nativeEvent.layout)}
        style={[styles.banner, { left: visibleArea.left + EDGE, top: tops[place] }, isMobile && fade]}
      >
        <SellerBanner liveShowTargetType={target} hideSecondary hideTwoWayStreamControl />
      </Animated.View>
    ),
  );
};

const styles = StyleSheet.create({ banner: { position: 'absolute' } });
