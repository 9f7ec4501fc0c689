import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, Suspense } from 'react';
import { KeyboardAvoidingView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AfterPaint } from '@/components/layout/AfterPaint';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { showInfo } from '@/domain/show/showInfo';
import {
  WiredCurrentAuctionBanner,
  type WiredCurrentAuctionBannerProps,
} from '@/flows/showcase/auction/banner/WiredCurrentAuctionBanner';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';
import { WiredInlineUpsellView } from '@/flows/showcase/followUpsell/WiredInlineUpsellView';
import { CommentMentionAutoComplete } from '@/flows/showcase/mentions/CommentMentionAutoComplete';
import { useTurnOffComments } from '@/flows/showcase/switches/showSwitches';
import { ChatUpvoteView } from '@/flows/showcase/upvotes/ChatUpvoteView';
import { upvotableStream } from '@/flows/showcase/upvotes/upvotableStream';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { CommentShade } from './CommentShade';
import { Entrance } from './Entrance';
import { WiredCommentList } from './WiredCommentList';

interface CommentSectionProps {
  style?: StyleProp<ViewStyle>;
  /** Takes up most of the window's height, for a page that shows only comments. */
  height?: 'fullWidth';
  /** Height to keep free between the comments and the bar below them. */
  roomBelow?: SharedValue<number>;
  onCurrentAuctionBannerLayout?: WiredCurrentAuctionBannerProps['onLayout'];
  currentAuctionBannerStyle?: WiredCurrentAuctionBannerProps['style'];
  besideCommentList?: ReactNode;
  bottomAction?: ReactNode;
  logo?: ReactNode;
}

const useListHeight = (height: CommentSectionProps['height']) => {
  const { rpx, dimens, isMobile } = useResponsiveContext();
  const isNested = useIsCurrentShowNested();
  if (height === 'fullWidth') return dimens.height * 0.8;
  if (isMobile) return rpx(240);
  return isNested ? rpx(300) : Math.min(dimens.height / 2, dimens.height - rpx(250));
};

/** The comments of a show, with the auction's banner above them and `bottomAction` below. */
export const CommentSection = ({
  style,
  height,
  roomBelow,
  onCurrentAuctionBannerLayout,
  currentAuctionBannerStyle,
  besideCommentList,
  bottomAction,
  logo,
}: CommentSectionProps) => {
  const show = useCurrentShow();
  const { identifier, showComment } = showInfo(show);
  const isVisible = !useIsShowCaseNotVisible();
  const [isPresentingActions] = useBehaviorSubject(useShowCaseContext().isPresentingActions);
  const [isTurnedOff] = useTurnOffComments(identifier);
  const isFocused = useIsFocused();
  const listHeight = useListHeight(height);
  const { rpx, isMobile } = useResponsiveContext();
  const hasComments = showComment && !isTurnedOff;
  const raised = useAnimatedStyle(() => ({ marginBottom: roomBelow?.value ?? 0 }));
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isFocused && !isPresentingActions}
      pointerEvents="box-none"
      style={style}
    >
      {isVisible && upvotableStream(show) && (
        <Suspense>
          <ChatUpvoteView />
        </Suspense>
      )}
      {isVisible && show.type === 'liveShow' && (
        <WiredCurrentAuctionBanner
          style={currentAuctionBannerStyle}
          onLayout={onCurrentAuctionBannerLayout}
        />
      )}
      <Animated.View pointerEvents="box-none" style={[styles.row, { height: listHeight }, raised]}>
        <AfterPaint>
          {hasComments && !isMobile && <CommentShade />}
          <View pointerEvents="box-none" style={[styles.column, !hasComments && styles.low]}>
            {hasComments && (
              <Entrance from={{ x: -rpx(100) }} delay={200} style={styles.list}>
                <WiredCommentList />
              </Entrance>
            )}
            <WiredInlineUpsellView />
          </View>
          {besideCommentList}
          <CommentMentionAutoComplete />
        </AfterPaint>
      </Animated.View>
      {bottomAction && <Entrance from={{ y: rpx(50) }}>{bottomAction}</Entrance>}
      {logo}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  // If there is too little space, the offer to follow overflows downwards instead of covering the auction.
  column: { flex: 1, justifyContent: 'flex-start' },
  low: { justifyContent: 'flex-end' },
  list: { flex: 1 },
});
