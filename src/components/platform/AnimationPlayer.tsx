import LottieView from 'lottie-react-native';
import type { AnimationPlayerProps } from './AnimationPlayerProps';

/** Plays an animation once. */
export const AnimationPlayer = ({ onFinish, resizeMode = 'cover', ...animation }: AnimationPlayerProps) => (
  <LottieView
    {...animation}
    autoPlay
    loop={false}
    resizeMode={resizeMode}
    onAnimationFinish={onFinish}
    onAnimationFailure={onFinish}
  />
);
