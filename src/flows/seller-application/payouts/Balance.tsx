import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { priceFormatter } from '@/domain/listing/priceFormatter';

interface BalanceProps {
  title: string;
  /** In dollars; missing while it is not known. */
  amount?: number;
  style?: StyleProp<ViewStyle>;
}

export const Balance = ({ title, amount, style }: BalanceProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  return (
    <View style={[{ gap: rpx(4) }, style]}>
      <Typography.Label color={Colors.Gray2}>{title}</Typography.Label>
      <Typography.H1 size={rpx(26)} color={primaryDarkColor} numberOfLines={1} adjustsFontSizeToFit>
        {priceFormatter.format(amount)}
      </Typography.H1>
    </View>
  );
};
