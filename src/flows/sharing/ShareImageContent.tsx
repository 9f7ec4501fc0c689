import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WiredAvatarDefaultAvatar } from '@/appComponents/avatars/WiredAvatarDefaultAvatar';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderRing } from '@/components/avatars/BorderRing';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { UpcomingShowBadge } from '@/components/badges/UpcomingShowBadge';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import { SharingTarget } from '@/domain/sharing/SharingTarget';
import { useShareImageReady } from './useShareImageReady';
import { useSharingElements } from './useSharingElements';

export const shareImageSize = { width: 375, height: 665 };
const picture = { width: 185, height: 393 };
const widePicture = { width: 393, height: 393 };

interface ShareImageContentProps {
  shareTarget: SharingTarget;
  shareAsset?: ShareAsset;
  /** Ref to the view to capture. */
  containerRef?: Ref<View>;
  /** Called with a promise that resolves when all images have loaded, failed or timed out. */
  onStartInitialize?: (ready: Promise<unknown>) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The image that is shared on Instagram and Facebook. */
export const ShareImageContent = ({
  shareTarget,
  shareAsset,
  containerRef,
  onStartInitialize,
  style,
  children,
}: ShareImageContentProps) => {
  const { rpx } = useResponsiveContext();
  const { image, avatar, text } = useSharingElements(shareTarget, shareAsset);
  const drawn = useShareImageReady({ target: shareTarget, image, avatar, onStartInitialize });
  const isLive = Boolean(SharingTarget.getLiveStreamId(shareTarget));
  const show = SharingTarget.getCurrentShow(shareTarget);
  const startsAt = show?.type === 'upcomingShow' && !isLive ? show.upcomingShow.startsAt : undefined;
  const isWide = shareTarget.type === 'profile';
  return (
    <View ref={containerRef} collapsable={false} style={[styles.frame, style, shareImageSize]}>
      <KesImage uri={image} resizeTo={picture} {...drawn.backdrop} style={StyleSheet.absoluteFill} />
      <BlurView tint="dark" intensity={80} style={StyleSheet.absoluteFill} />
      <View style={[styles.picture, isWide && styles.widePicture]}>
        <KesImage
          uri={image}
          resizeTo={isWide ? widePicture : picture}
          {...drawn.picture}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <LinearGradient
        colors={['rgba(0,0,0,0.81)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0.63)', 'rgba(0,0,0,0.74)']}
        locations={[0.0242, 0.5243, 0.8368, 0.9722]}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </LinearGradient>
      <View style={styles.words}>
        <View style={styles.who}>
          <BorderRing borderColor="white" borderWidth={2}>
            <Avatar
              avatar={avatar}
              size={52}
              fallback={<WiredAvatarDefaultAvatar />}
              renderKesImage={(props) => <KesImage {...props} {...drawn.avatar} />}
            />
          </BorderRing>
          {isLive && <LiveShowBadge shadowStyle="persist" style={styles.live} />}
        </View>
        <View style={styles.caption}>
          {startsAt && <UpcomingShowBadge startedAt={startsAt.toDate()} containerStyle={styles.date} />}
          <Typography.Text medium size={12} lineHeight={17} color="white">
            {text}
          </Typography.Text>
        </View>
        <NewAppLogo height={rpx(21)} theme="darkDefault" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { justifyContent: 'center', overflow: 'hidden', backgroundColor: 'black' },
  picture: { alignSelf: 'center', ...picture, boxShadow: '0px 5px 15px rgba(0, 0, 0, 0.15)' },
  widePicture: { width: '100%' },
  words: {
    position: 'absolute',
    width: shareImageSize.width,
    height: picture.height,
    paddingHorizontal: 25,
    paddingBottom: 38,
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
  },
  who: { flexDirection: 'row', alignItems: 'center' },
  live: { marginLeft: 5 },
  caption: { marginTop: 12, marginBottom: 6 },
  date: { marginBottom: 2 },
});
