import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ErrorCircleIcon } from '@/components/icons/ErrorCircleIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { InfoIcon } from './icons';

interface PriceRowProps {
  title: string;
  /** The value, or a function that renders it. */
  subtitle?: string | (() => ReactNode);
  bold?: boolean;
  /** The colour of the value. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const PriceRowText = (text: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return <Typography.Text size={rpx(13)} lineHeight={rpx(18)} {...text} />;
};

export const PriceRow = ({
  title,
  subtitle,
  bold = false,
  color,
  style,
  info,
}: PriceRowProps & { info?: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  const family = bold ? 'bold' : 'medium';
  return (
    <View style={[styles.row, { marginTop: rpx(6) }, style]}>
      <PriceRowText family={family}>{title}</PriceRowText>
      {info}
      <View style={styles.value}>
        {typeof subtitle === 'function' ? (
          subtitle()
        ) : (
          <PriceRowText family={family} color={color}>
            {subtitle}
          </PriceRowText>
        )}
      </View>
    </View>
  );
};

/** The row with the shipping fee, and a button that explains it. */
export const ShippingFeeRow = ({
  onShippingInfoPress,
  style,
  ...row
}: PriceRowProps & { onShippingInfoPress?: () => void }) => {
  const { rpx } = useResponsiveContext();
  const info = onShippingInfoPress && (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="About shipping"
      hitSlop={8}
      onPress={onShippingInfoPress}
      style={{ marginLeft: rpx(8) }}
    >
      <InfoIcon size={rpx(16)} />
    </TouchableOpacity>
  );
  return <PriceRow {...row} info={info} style={[{ marginTop: rpx(10) }, style]} />;
};

const ratesMayVary = 'Rates may vary';

/** Shown for gifts, whose taxes depend on the receiver's address. */
export const TaxRatesMayVary = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, styles.atTheEnd, style]}>
      <PriceRowText medium color={Colors.Red}>
        {ratesMayVary}
      </PriceRowText>
      <View style={{ marginHorizontal: rpx(4) }}>
        <ErrorCircleIcon size={rpx(16)} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  atTheEnd: { alignSelf: 'flex-end' },
  value: { flex: 1, alignItems: 'flex-end' },
});
