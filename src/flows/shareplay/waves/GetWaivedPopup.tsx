import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { avatarThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { GrowingCard } from '@/flows/shareplay/GrowingCard';
import { MemberAvatar } from '@/flows/shareplay/MemberAvatar';
import { useWavingRequest } from './useWavingRequest';

const GetWaivedPopupContent = ({ show, onPress }: { show: CurrentShow; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  const { avatar, store, title } = showInfo(show);
  const box = { width: rpx(160), height: rpx(70), paddingVertical: rpx(9), paddingHorizontal: rpx(13) };
  const picture = { width: rpx(30), height: rpx(30), borderRadius: rpx(4), marginRight: rpx(7) };
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.content, box]}>
      <Typography.Label bold color={Colors.Black}>
        Come Join Me
      </Typography.Label>
      <View style={styles.show}>
        <KesImage uri={avatar} resizeTo={avatarThumbnail} resizeMode="cover" style={picture} />
        <View style={styles.words}>
          <Typography.Label size={rpx(10)} lineHeight={rpx(14)} color={Colors.Gray3} numberOfLines={1}>
            {store.name}
          </Typography.Label>
          <Typography.Label size={rpx(11)} lineHeight={rpx(15)} color={Colors.Gray1} numberOfLines={1}>
            {title}
          </Typography.Label>
        </View>
      </View>
    </TouchableOpacity>
  );
};

/** Another member's wave: the member's avatar on the surrounding button, and a card above it, or with `bt` below it. */
export const GetWaivedPopup = withErrorBoundary(({ bt }: { bt?: boolean }) => {
  const { rpx } = useResponsiveContext();
  const { wave, follow } = useWavingRequest();
  if (!wave) return null;
  const { waver, show } = wave;
  const place = bt ? { top: rpx(30), left: rpx(30) } : { right: rpx(30), bottom: rpx(30) };
  return (
    <>
      <GrowingCard
        key={`${waver.id}content`}
        from={bt ? 'topLeft' : 'bottomRight'}
        style={[place, { borderRadius: rpx(12) }]}
      >
        <GetWaivedPopupContent show={show} onPress={follow} />
      </GrowingCard>
      <Animated.View key={`${waver.id}avatar`} entering={FadeIn} exiting={FadeOut} style={styles.face}>
        <MemberAvatar profile={waver} size={rpx(36)} />
      </Animated.View>
    </>
  );
});

const styles = StyleSheet.create({
  content: { justifyContent: 'space-between' },
  show: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1 },
  face: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
