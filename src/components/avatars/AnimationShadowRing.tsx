import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AvatarProps } from './Avatar';
import { checkChildType } from './checkChildType';
import { getChildAvatarSize } from './getChildAvatarSize';
import { type RingGlow, RingShadowFadeInAnimation } from './RingShadowFadeInAnimation';

interface AnimationShadowRingProps extends RingGlow {
  children: ReactElement<AvatarProps>;
  style?: StyleProp<ViewStyle>;
}

export const AnimationShadowRing = ({ children, style, ...glow }: AnimationShadowRingProps) => {
  checkChildType('AnimationShadowRing', children);
  const side = getChildAvatarSize(children);
  return (
    <RingShadowFadeInAnimation
      {...glow}
      imageSize={side}
      style={[{ width: side, height: side, borderRadius: side / 2 }, style]}
    >
      {children}
    </RingShadowFadeInAnimation>
  );
};
