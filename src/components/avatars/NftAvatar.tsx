import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { avatarThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { PolygonShape } from './PolygonShape';

interface NftAvatarProps {
  url: string;
  size: number;
  style?: StyleProp<ViewStyle>;
}

export const NftAvatar = ({ url, size, style }: NftAvatarProps) => (
  <PolygonShape size={size} style={style}>
    <KesImage uri={url} resizeTo={avatarThumbnail} style={StyleSheet.absoluteFill} />
  </PolygonShape>
);
