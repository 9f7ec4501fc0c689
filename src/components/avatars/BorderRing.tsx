import type { ReactElement } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import type { AvatarProps } from './Avatar';
import { checkChildType } from './checkChildType';
import { getChildAvatarSize } from './getChildAvatarSize';

interface BorderRingProps {
  children: ReactElement<AvatarProps>;
  borderColor: ColorValue;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
}

export const BorderRing = ({ children, borderColor, borderWidth = 1, style }: BorderRingProps) => {
  checkChildType('BorderRing', children);
  const side = getChildAvatarSize(children) + 2 * borderWidth;
  return (
    <View style={[{ width: side, height: side, borderRadius: side / 2, borderWidth, borderColor }, style]}>
      {children}
    </View>
  );
};
