import { StyleSheet } from 'react-native';
import { TinyButton } from '@/components/buttons/TinyButton';
import { useTheme } from '@/components/look/useTheme';
import { type FollowVariantProps, styleOf } from './followStyle';

export const FollowButton$Follow = ({ style, textStyle, testID, isLoading, onPress }: FollowVariantProps) => {
  const { primaryLightColor } = useTheme().colors;
  return (
    <TinyButton
      title="Follow"
      onPress={onPress}
      loading={isLoading}
      backgroundColor={primaryLightColor}
      whiteText={false}
      style={[styles.button, { borderColor: primaryLightColor }, styleOf(style, false)]}
      textStyle={styleOf(textStyle, false)}
      testID={testID}
    />
  );
};

const styles = StyleSheet.create({ button: { alignSelf: 'center', borderWidth: 1 } });
