import { BlurView } from 'expo-blur';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';

interface ListingBadgeProps {
  text: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A short text on a dark, blurred background, readable on any picture. */
export const ListingBadge = ({ text, style, textStyle }: ListingBadgeProps) => {
  const { primaryLightColor } = useTheme().colors;
  return (
    <BlurView tint="dark" intensity={100} style={[styles.background, style]}>
      <Typography.Text
        bold
        size={10}
        lineHeight={16}
        align="center"
        color={primaryLightColor}
        style={textStyle}
      >
        {text}
      </Typography.Text>
    </BlurView>
  );
};

const styles = StyleSheet.create({
  background: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 4,
    paddingHorizontal: 6,
  },
});
