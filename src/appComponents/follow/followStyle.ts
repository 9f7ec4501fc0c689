import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** One style for both states, or a function that returns the style for each. */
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
