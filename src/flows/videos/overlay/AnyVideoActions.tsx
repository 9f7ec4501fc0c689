import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { isKesClipVideo, isShopifyVideoClip } from '@/domain/anyVideo/anyVideoRights';
import { useAnyVideoClipsContext } from '@/flows/videos/player/useAnyVideoClipsContext';
import type { AnyVideoActionsProps } from './AnyVideoActionsProps';
import { AnyVideoAvatar } from './AnyVideoAvatar';
import { AddWatchListAction } from './actions/AddWatchListAction';
import { DismissAction } from './actions/DismissAction';
import { FullScreenAction } from './actions/FullScreenAction';
import { LikeAction } from './actions/LikeAction';
import { MuteAction } from './actions/MuteAction';
import { ShareAction } from './actions/ShareAction';
import { fitActions } from './fitActions';
import { MoreAction } from './moreMenu/MoreAction';
import { WiredAnyVideoListingStack } from './products/AnyVideoListingStack';

/** Height of a replay's slider at the bottom of the card. */
const SLIDER = 30;
const GAP = 8;

/** The column of buttons beside a playing video, split into several columns if the card isn't high enough. */
export const AnyVideoActions = ({
  style,
  ...props
}: AnyVideoActionsProps & { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { isMobileLayout, productStack } = useAnyVideoClipsContext();
  const { video, active } = props;
  const [room, measureRoom] = useHeight();
  const [upper, measureUpper] = useHeight();
  const [lower, measureLower] = useHeight();
  const sells = isKesClipVideo(video) && anyVideoInfo(video).listings.length > 0;
  const hasStack = productStack && !sells;
  const side = rpx(isMobileLayout ? 90 : 150);
  const gap = rpx(GAP);
  const upperWithGap = upper && upper + gap;
  const { isBeside, scale } = fitActions(room, {
    upper: upperWithGap,
    lower,
    stack: hasStack ? side : 0,
  });

  const top = (isShopifyVideoClip(video) ? 0 : 15) + (isMobileLayout ? 10 : 0);
  // Except above a replay's slider, the column may extend into the overlay's bottom padding.
  const bottom = video.type === AnyVideoType.LiveReplay ? SLIDER - rpx(15) : rpx(-8);
  return (
    <View pointerEvents="box-none" style={[{ paddingTop: rpx(top) }, style]}>
      <View pointerEvents="box-none" style={[styles.room, { marginBottom: bottom }]} onLayout={measureRoom}>
        <View
          pointerEvents="box-none"
          style={[isBeside ? [styles.beside, { gap }] : styles.column, { transform: [{ scale }] }]}
        >
          <View pointerEvents="box-none" style={[styles.group, { gap }]} onLayout={measureUpper}>
            <UpperActions {...props} />
          </View>
          <View
            pointerEvents="box-none"
            style={[styles.group, { gap, marginTop: isBeside ? 0 : upperWithGap - upper }]}
            onLayout={measureLower}
          >
            <LowerActions {...props} />
          </View>
          {hasStack && (
            <ProductStack
              active={active}
              side={isBeside ? rpx(90) : side}
              style={isBeside ? styles.atFoot : { marginTop: 'auto', marginBottom: rpx(30) - bottom }}
            />
          )}
        </View>
      </View>
    </View>
  );
};

const useHeight = () => {
  const [height, setHeight] = useState(0);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return [height, onLayout] as const;
};

const UpperActions = ({ video, nested, embedded }: AnyVideoActionsProps) => {
  const isOfShop = isShopifyVideoClip(video);
  return (
    <>
      {!isOfShop && <AnyVideoAvatar video={video} />}
      {!nested && !(isOfShop && embedded) && <DismissAction />}
      {nested && <FullScreenAction />}
      <ShareAction video={video} />
    </>
  );
};

const LowerActions = ({ video, editable, onUpdated, onDeleted }: AnyVideoActionsProps) => (
  <>
    <AddWatchListAction />
    <LikeAction video={video} />
    <MuteAction />
    <MoreAction video={video} editable={editable} onUpdated={onUpdated} onDeleted={onDeleted} />
  </>
);

interface ProductStackProps extends Pick<AnyVideoActionsProps, 'active'> {
  side: number;
  style: StyleProp<ViewStyle>;
}

const ProductStack = ({ active, side, style }: ProductStackProps) => (
  <View pointerEvents="box-none" style={style}>
    {active ? (
      <WiredAnyVideoListingStack imageSize={side} />
    ) : (
      <View pointerEvents="none" style={{ width: side, height: side }} />
    )}
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1 },
  column: { flexGrow: 1, alignItems: 'flex-end', transformOrigin: 'right top' },
  // Stretched groups would report a wrong height, and the layout could never return to one column.
  beside: { flexDirection: 'row-reverse', alignItems: 'flex-start', transformOrigin: 'right top' },
  group: { alignItems: 'flex-end' },
  atFoot: { alignSelf: 'flex-end' },
});
