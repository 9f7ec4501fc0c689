import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Image } from '@/components/images/Image';
import { FontFamily } from '@/components/look/FontFamily';
import type { Profile } from '@/domain/profile/Profile';
import { Avatar } from './Avatar';
import { DefaultAvatar } from './DefaultAvatar';
import { NftAvatar } from './NftAvatar';
import { PolygonShape } from './PolygonShape';

interface UserOrNFTAvatarProps {
  profile?: Partial<Profile> | null;
  nftUrl?: string | null;
  size: number;
  style?: StyleProp<ViewStyle>;
  fallback?: ReactNode;
  defaultAvatarTextStyle?: StyleProp<TextStyle>;
}

const ring = <Image source={require('@assets/avatars/avatarRing.png')} style={StyleSheet.absoluteFill} />;
const RIM = 2;

/** The user's NFT in a hexagon if there is one, otherwise the profile picture in a ring. */
export const UserOrNFTAvatar = ({
  profile,
  nftUrl,
  size,
  style,
  fallback,
  defaultAvatarTextStyle,
}: UserOrNFTAvatarProps) =>
  nftUrl ? (
    <PolygonShape size={size + 2 * RIM} style={[styles.rim, style]}>
      <NftAvatar url={nftUrl} size={size} />
    </PolygonShape>
  ) : (
    <Avatar
      avatar={profile?.avatar}
      size={size}
      style={style}
      mask={ring}
      fallback={
        fallback ?? <DefaultAvatar profile={profile} textStyle={[styles.initials, defaultAvatarTextStyle]} />
      }
    />
  );

const styles = StyleSheet.create({
  rim: { backgroundColor: 'rgba(0, 0, 0, 0.6)', alignItems: 'center', justifyContent: 'center' },
  initials: { fontFamily: FontFamily.Normal, fontSize: 8 },
});
