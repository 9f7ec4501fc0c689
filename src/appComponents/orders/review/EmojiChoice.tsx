import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { formattedReviewEmojiExplanation, ReviewEmojiList } from '@/appComponents/orders/reviewEmojis';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';

/** A speech bubble that points down at the faces. */
const Callout = () => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.callout, { width: rpx(121), height: rpx(44) }]}>
      <Svg viewBox="0 0 121 44" style={StyleSheet.absoluteFill}>
        <Path
          d="M24 5h73a15 15 0 0 1 0 30H67l-6.5 7-6.5-7H24a15 15 0 0 1 0-30Z"
          fill={Colors.White}
          stroke={Colors.Gray10}
        />
      </Svg>
      <Typography.Label semiBold color="#959595" align="center" mt={rpx(12)}>
        Select one
      </Typography.Label>
    </View>
  );
};

interface EmojiChoiceProps {
  chosen: OrderVideoReviewEmoji | undefined;
  sellerName: string;
  disabled: boolean;
  onChoose: (emoji: OrderVideoReviewEmoji) => void;
}

/** The five faces for the rating, with an explanation of the chosen one. */
export const EmojiChoice = ({ chosen, sellerName, disabled, onChoose }: EmojiChoiceProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  return (
    <View style={{ paddingTop: rpx(50) }}>
      {!chosen && <Callout />}
      <View role="radiogroup" style={[styles.faces, disabled && styles.disabled]}>
        {ReviewEmojiList.map(({ emoji, image, title }) => (
          <TouchableOpacity
            key={emoji}
            accessibilityRole="radio"
            aria-label={title}
            aria-checked={emoji === chosen}
            disabled={disabled}
            onPress={() => onChoose(emoji)}
            style={[styles.face, emoji === chosen && { backgroundColor: primaryDarkColor }]}
          >
            <Image source={image} style={{ width: rpx(50), height: rpx(50) }} />
          </TouchableOpacity>
        ))}
      </View>
      {chosen && (
        <Animated.View key={chosen} style={motion.rising}>
          <Typography.Text medium color={Colors.Gray3} align="center" mt={rpx(16)}>
            {formattedReviewEmojiExplanation(chosen, { sellerName })}
          </Typography.Text>
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  callout: { position: 'absolute', top: 4, alignSelf: 'center' },
  faces: { flexDirection: 'row', justifyContent: 'space-evenly' },
  face: { padding: 4, borderRadius: 1000 },
  disabled: { opacity: 0.5 },
});
const motion = css.create({
  rising: {
    animationName: {
      from: { opacity: 0, transform: [{ translateY: 30 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
    animationDuration: 300,
    animationTimingFunction: 'ease-out',
  },
});
