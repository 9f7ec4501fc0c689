import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { TinyButton } from '@/components/buttons/TinyButton';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { type FollowVariantProps, styleOf } from './followStyle';

interface UnfollowVariantProps extends FollowVariantProps {
  textCss?: StyleProp<TextStyle>;
  backgroundColor?: string;
  /** White text if true, black if false; grey by default. */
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
  whiteText,
}: UnfollowVariantProps) => {
  const isDarkMode = useIsDarkMode();
  const quiet = isDarkMode ? 'rgba(255, 255, 255, 0.5)' : 'rgba(99, 99, 99, 0.4)';
  return (
    <TinyButton
      title="Following"
      onPress={onPress}
      loading={isLoading}
      backgroundColor={backgroundColor}
      whiteText={whiteText ?? isDarkMode}
      style={[styles.button, { borderColor: quiet }, styleOf(style, true)]}
      textCss={[whiteText === undefined && { color: quiet }, textCss]}
      textStyle={styleOf(textStyle, true)}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({ button: { alignSelf: 'center', borderWidth: 1 } });
