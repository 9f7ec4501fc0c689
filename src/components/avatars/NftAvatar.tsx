import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { avatarThumbnail, type ImageSize } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { PolygonShape } from './PolygonShape';

interface NftAvatarProps {
  url: string;
  size: number;
  /** The size in which the picture is requested. */
  resizeTo?: ImageSize;
  style?: StyleProp<ViewStyle>;
}

export const NftAvatar = ({ url, size, resizeTo = avatarThumbnail, style }: NftAvatarProps) => (
  <PolygonShape size={size} style={style}>
    <KesImage uri={url} resizeTo={resizeTo} style={StyleSheet.absoluteFill} />
  </PolygonShape>
);
