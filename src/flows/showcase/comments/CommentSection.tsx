import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useMemo } from 'react';
import { KeyboardAvoidingView, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Keyframe, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { showInfo } from '@/domain/show/showInfo';
import { useShowCaseContext } from '@/flows/showcase/context/useShowCaseContext';
import { useTurnOffComments } from '@/flows/showcase/switches/showSwitches';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { WiredCommentList } from './WiredCommentList';

interface CommentSectionProps {
  style?: StyleProp<ViewStyle>;
  /** Takes most of the window, where the comments stand alone. */
  height?: 'fullWidth';
  /** Moves the comments and what stands beside them. */
  translateY?: SharedValue<number>;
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

const useEntrances = () => {
  const { rpx } = useResponsiveContext();
  return useMemo(
    () => ({
      fromLeft: new Keyframe({
        from: { opacity: 0, transform: [{ translateX: -rpx(100) }] },
        to: { opacity: 1, transform: [{ translateX: 0 }] },
      })
        .duration(300)
        .delay(200),
      fromBelow: new Keyframe({
        from: { opacity: 0, transform: [{ translateY: rpx(50) }] },
        to: { opacity: 1, transform: [{ translateY: 0 }] },
      }).duration(300),
    }),
    [rpx],
  );
};

/** The talk of a show, and where one joins in. */
export const CommentSection = ({
  style,
  height,
  translateY,
  besideCommentList,
  bottomAction,
  logo,
}: CommentSectionProps) => {
  const { identifier, showComment } = showInfo(useCurrentShow());
  const [isPresentingActions] = useBehaviorSubject(useShowCaseContext().isPresentingActions);
  const [isTurnedOff] = useTurnOffComments(identifier);
  const isFocused = useIsFocused();
  const listHeight = useListHeight(height);
  const { fromLeft, fromBelow } = useEntrances();
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: translateY?.value ?? 0 }] }));
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'ios' && isFocused && !isPresentingActions}
      pointerEvents="box-none"
      style={style}
    >
      <Animated.View pointerEvents="box-none" style={[styles.row, { height: listHeight }, moved]}>
        {showComment && !isTurnedOff && (
          <Animated.View entering={fromLeft} pointerEvents="box-none" style={styles.list}>
            <WiredCommentList />
          </Animated.View>
        )}
        {besideCommentList}
      </Animated.View>
      {bottomAction && <Animated.View entering={fromBelow}>{bottomAction}</Animated.View>}
      {logo}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  list: { flex: 1 },
});
