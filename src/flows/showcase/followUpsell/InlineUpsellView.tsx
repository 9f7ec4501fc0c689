import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { TinyButton } from '@/components/buttons/TinyButton';
import { clockTiming } from '@/components/countdown/clockTiming';
import { Image } from '@/components/images/Image';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ProgressBar } from './ProgressBar';

interface InlineUpsellViewProps {
  profile: Profile;
  title: string;
  /** The button's text. */
  action: string;
  loading: boolean;
  onAction: () => void;
  onAnimationComplete: () => void;
  style?: StyleProp<ViewStyle>;
}

const RUN = clockTiming({ duration: 10_000 });

/** A small card about a user, with one button and a bar that shows how long the card stays. */
const InlineUpsellView = ({
  profile,
  title,
  action,
  loading,
  onAction,
  onAnimationComplete,
  style,
}: InlineUpsellViewProps) => {
  const { rpx } = useResponsiveContext();
  const progress = useSharedValue(0);
  const complete = usePersistFn(onAnimationComplete);
  useEffect(() => {
    progress.value = withTiming(1, RUN, (isFinished) => {
      if (isFinished) scheduleOnRN(complete);
    });
  }, [progress, complete]);
  return (
    <View
      style={[
        styles.card,
        { width: rpx(244), height: rpx(43), paddingHorizontal: rpx(8), gap: rpx(8) },
        style,
      ]}
    >
      <Image
        source={require('@assets/shows/inlineUpsellFrame.png')}
        contentFit="fill"
        style={StyleSheet.absoluteFill}
      />
      <UserOrNFTAvatar profile={profile} size={rpx(30)} defaultAvatarTextStyle={{ fontSize: rpx(12) }} />
      <Typography.Text
        semiBold
        size={rpx(10)}
        lineHeight={rpx(13)}
        numberOfLines={2}
        color={Colors.White}
        style={styles.title}
      >
        {title}
      </Typography.Text>
      <TinyButton title={action} loading={loading} onPress={onAction} />
      <ProgressBar progress={progress} />
    </View>
  );
};
export default InlineUpsellView;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
