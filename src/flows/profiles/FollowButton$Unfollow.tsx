import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { TinyButton } from '@/components/buttons/TinyButton';
import { type FollowVariantProps, styleOf } from './followStyle';

interface UnfollowVariantProps extends FollowVariantProps {
  textCss?: StyleProp<TextStyle>;
  backgroundColor?: string;
  whiteText?: boolean;
}

export const FollowButton$Unfollow = ({
  style,
  textStyle,
  textCss,
  testID,
  isLoading,
  onPress,
  backgroundColor = 'transparent',
  whiteText = false,
}: UnfollowVariantProps) => (
  <TinyButton
    title="Following"
    onPress={onPress}
    loading={isLoading}
    backgroundColor={backgroundColor}
    whiteText={whiteText}
    style={[styles.button, styleOf(style, true)]}
    textCss={[styles.text, textCss]}
    textStyle={styleOf(textStyle, true)}
    testID={testID}
  />
);

const quiet = 'rgba(99, 99, 99, 0.4)';
const styles = StyleSheet.create({
  button: { alignSelf: 'center', borderWidth: 1, borderColor: quiet },
  text: { color: quiet },
});
