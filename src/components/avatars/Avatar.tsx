import { memo, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KesImage, type KesImageProps } from '@/components/images/KesImage';
import { Colors } from '@/components/look/Colors';
import { avatarImageSizeConsts } from './avatarImageSizeConsts';
import { getAvatarClosestSize } from './getAvatarClosestSize';

export interface AvatarProps {
  avatar?: string | null;
  size?: number;
  shape?: 'circle' | 'square';
  style?: StyleProp<ViewStyle>;
  fallback?: ReactNode;
  /** Rendered on top of the picture. */
  mask?: ReactNode;
  renderKesImage?: (props: KesImageProps) => ReactElement;
}

const drawKesImage = (props: KesImageProps) => <KesImage {...props} />;

export const Avatar = memo(
  ({
    avatar,
    size = avatarImageSizeConsts.normal,
    shape = 'circle',
    style,
    fallback = <View style={{ width: size, height: size, borderRadius: size / 2 }} />,
    mask,
    renderKesImage = drawKesImage,
  }: AvatarProps) => {
    const border = Number(StyleSheet.flatten(style)?.borderWidth ?? 0);
    const isCircle = shape === 'circle';
    const inside = size - 2 * border;
    const frame = {
      width: size,
      height: size,
      borderRadius: isCircle ? size / 2 : size * 0.1,
      borderWidth: isCircle ? border : undefined,
    };
    return (
      <View style={[styles.frame, frame, style]}>
        {avatar
          ? renderKesImage({
              uri: avatar,
              resizeTo: getAvatarClosestSize(size),
              resizeMode: 'cover',
              style: {
                width: inside,
                height: inside,
                borderRadius: isCircle ? size / 2 - border : size * 0.1,
                overflow: 'hidden',
              },
            })
          : fallback}
        {mask}
      </View>
    );
  },
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden', backgroundColor: Colors.Gray3 } });
