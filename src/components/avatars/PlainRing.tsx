import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { AvatarProps } from './Avatar';
import { checkChildType } from './checkChildType';
import { getChildAvatarSize } from './getChildAvatarSize';

interface PlainRingProps {
  children: ReactElement<AvatarProps>;
  style?: StyleProp<ViewStyle>;
}

export const PlainRing = ({ children, style }: PlainRingProps) => {
  checkChildType('PlainRing', children);
  const side = getChildAvatarSize(children);
  return <View style={[{ width: side, height: side, borderRadius: side / 2 }, style]}>{children}</View>;
};
