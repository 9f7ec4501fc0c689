import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** One look for both states, or a function of whether the user is followed. */
type PerState<Style> = Style | ((isFollowing: boolean) => Style);

export interface FollowButtonLook {
  style?: PerState<StyleProp<ViewStyle>>;
  textStyle?: PerState<StyleProp<TextStyle>>;
  testID?: string;
}
export interface FollowVariantProps extends FollowButtonLook {
  isLoading?: boolean;
  onPress?: () => void;
}

export const styleOf = <Style>(style: PerState<Style>, isFollowing: boolean): Style =>
  typeof style === 'function' ? (style as (isFollowing: boolean) => Style)(isFollowing) : style;
