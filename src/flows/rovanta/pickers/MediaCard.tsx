import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface MediaCardProps {
  /** Accessible name of the card if it has no caption. */
  kind: string;
  caption?: string;
  captionLines: number;
  selected: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** The picture or video. */
  children?: ReactNode;
}

/** A clip or a post that can be chosen. */
export const MediaCard = ({
  kind,
  caption,
  captionLines,
  selected,
  disabled,
  onPress,
  style,
  children,
}: MediaCardProps) => {
  const { rpx } = useResponsiveContext();
  const borderRadius = rpx(8);
  const hasCaption = !!caption?.trim();
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={selected}
      aria-label={hasCaption ? caption : kind}
      disabled={disabled}
      onPress={onPress}
      style={[styles.card, { width: rpx(110), height: rpx(150), borderRadius }, style]}
    >
      {children}
      {hasCaption && (
        <View style={[styles.band, { padding: rpx(6) }]}>
          <Typography.Text
            medium
            align="center"
            size={rpx(10)}
            color={Colors.White}
            numberOfLines={captionLines}
          >
            {caption}
          </Typography.Text>
        </View>
      )}
      {selected && <View style={[styles.frame, { borderRadius, borderWidth: rpx(3) }]} />}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: { overflow: 'hidden', justifyContent: 'flex-end', backgroundColor: Colors.Gray6 },
  band: { backgroundColor: 'rgba(0, 0, 0, 0.55)' },
  frame: { ...StyleSheet.absoluteFill, borderColor: Colors.Purple },
});
