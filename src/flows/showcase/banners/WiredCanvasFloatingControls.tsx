import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useCanvasLayoutStyle } from '@/components/playback/useCanvasLayoutStyle';
import { ProfileUserType } from '@/domain/enums/users';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { CanvasFloatingControls, type CanvasFloatingControlsProps } from './CanvasFloatingControls';
import type { KeyboardReports } from './useLowerBannerFade';

/** The second streamer, once on camera. Buyers who were called are not named. */
const guestOf = (show: CurrentShow) => {
  const guest = show.type === 'liveShow' ? show.liveStream.secondary : undefined;
  const isNamed =
    guest?.device && guest.profile.userType !== ProfileUserType.normal && guest.status?.available;
  return isNamed ? guest : undefined;
};

interface WiredCanvasFloatingControlsProps extends KeyboardReports {
  onTwoWayStreamBannerBelowLayout?: CanvasFloatingControlsProps['onBannerBelowLayout'];
}

/** Measures where the video is, and shows the names of its two streamers there. */
export const WiredCanvasFloatingControls = ({
  onTwoWayStreamBannerBelowLayout,
  ...keyboard
}: WiredCanvasFloatingControlsProps) => {
  const show = useCurrentShow();
  const canvasStyle = useCanvasLayoutStyle();
  const [area, setArea] = useState<{ left: number; height: number }>();
  const guest = guestOf(show);
  if (show.type !== 'liveShow' || !guest) return null;
  return (
    <>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <View
          style={canvasStyle}
          onLayout={({ nativeEvent: { layout } }) =>
            setArea({ left: Math.max(layout.x, 0), height: layout.height })
          }
        />
      </View>
      {area && (
        <CanvasFloatingControls
          liveStream={show.liveStream}
          guest={guest}
          visibleArea={area}
          onBannerBelowLayout={onTwoWayStreamBannerBelowLayout}
          {...keyboard}
        />
      )}
    </>
  );
};
