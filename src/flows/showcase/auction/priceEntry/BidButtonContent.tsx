import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useAuctionLinearGradient } from '@/flows/showcase/auction/button/useAuctionLinearGradient';

interface BidButtonContentProps {
  disabled?: boolean;
  isLoading?: boolean;
  /** If missing, this is only a label. */
  onPress?: () => void;
}

/** The small "Bid" button at the end of the price field. */
export const BidButtonContent = ({ disabled, isLoading, onPress }: BidButtonContentProps) => {
  const pill = (
    <LinearGradient {...useAuctionLinearGradient()} style={styles.pill}>
      {isLoading ? (
        <ActivityIndicator size={14} color={Colors.White} />
      ) : (
        <Typography.Text bold size={12} lineHeight={16} color={Colors.White}>
          Bid
        </Typography.Text>
      )}
    </LinearGradient>
  );
  const style = { opacity: disabled ? 0.5 : 1 };
  if (!onPress) return <View style={style}>{pill}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Bid this price"
      disabled={disabled}
      onPress={onPress}
      hitSlop={12}
      style={style}
    >
      {pill}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  pill: {
    width: 40,
    height: 24,
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.4)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
