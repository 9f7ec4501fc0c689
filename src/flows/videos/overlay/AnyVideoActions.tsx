import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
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
import { MoreAction } from './moreMenu/MoreAction';
import { WiredAnyVideoListingStack } from './products/AnyVideoListingStack';

/** The column of buttons beside a playing video. */
export const AnyVideoActions = ({
  style,
  ...props
}: AnyVideoActionsProps & { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { isMobileLayout } = useAnyVideoClipsContext();
  const top = (isShopifyVideoClip(props.video) ? 0 : 15) + (isMobileLayout ? 10 : 0);
  return (
    <View
      pointerEvents="box-none"
      style={[styles.column, { paddingTop: rpx(top), paddingBottom: rpx(15) }, style]}
    >
      <TopActions {...props} />
      <BottomActions {...props} />
    </View>
  );
};

const TopActions = ({ video, nested, embedded, editable, onUpdated, onDeleted }: AnyVideoActionsProps) => {
  const { rpx } = useResponsiveContext();
  const isOfShop = isShopifyVideoClip(video);
  return (
    <View pointerEvents="box-none" style={[styles.group, { gap: rpx(8) }]}>
      {!isOfShop && <AnyVideoAvatar video={video} />}
      {!nested && !(isOfShop && embedded) && <DismissAction />}
      {nested && <FullScreenAction />}
      <ShareAction video={video} />
      <AddWatchListAction />
      <LikeAction video={video} />
      <MuteAction />
      <MoreAction video={video} editable={editable} onUpdated={onUpdated} onDeleted={onDeleted} />
    </View>
  );
};

const BottomActions = ({ video, active }: AnyVideoActionsProps) => {
  const { rpx } = useResponsiveContext();
  const { isMobileLayout, productStack } = useAnyVideoClipsContext();
  const showsProducts = isKesClipVideo(video) && anyVideoInfo(video).listings.length > 0;
  if (!productStack || showsProducts) return null;
  const side = rpx(isMobileLayout ? 90 : 150);
  return (
    <View pointerEvents="box-none" style={[styles.group, { marginBottom: rpx(15) }]}>
      {active ? (
        <WiredAnyVideoListingStack imageSize={side} />
      ) : (
        <View pointerEvents="none" style={{ width: side, height: side }} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', justifyContent: 'space-between' },
  group: { alignItems: 'flex-end' },
});
