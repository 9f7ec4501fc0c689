import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DefaultBadge } from '@/components/badges/DefaultBadge';
import { SelectionMark } from '@/components/forms/SelectionMark';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import { ApplePayIcon, CardIcon } from './paymentIcons';
import { VerifyBadge } from './VerifyBadge';

export type PaymentMethodCellProps = PaymentMethod & {
  /** `select` adds a radio mark. */
  mode: 'select' | 'view';
  isDefault?: boolean;
  selected?: boolean;
  needsVerification?: boolean;
  onPress?: () => void;
  onMarkAsDefault: () => void;
  onDelete: () => void;
  style?: StyleProp<ViewStyle>;
  /** Replaces the usual content of the row. */
  children?: ReactNode;
};

const Picture = ({ imageUrl }: { imageUrl?: string }) => {
  const { rpx } = useResponsiveContext();
  const size = { width: rpx(30), height: rpx(25) };
  if (!imageUrl) return <CardIcon {...size} />;
  return <KesImage uri={imageUrl} resizeTo={size} resizeMode="contain" style={size} />;
};

/** One payment method. A long press opens the menu of its actions. */
export const PaymentMethodCell = ({
  mode,
  isDefault = false,
  selected = false,
  needsVerification = false,
  onPress,
  onMarkAsDefault,
  onDelete,
  style,
  children,
  ...method
}: PaymentMethodCellProps) => {
  const { rpx } = useResponsiveContext();
  const isCard = method.type === 'creditCard';
  return (
    <AppHoldItem
      onPress={onPress}
      menuSize={{ height: rpx(isCard ? 88 : 44) }}
      component={({ close }) => (
        <AppMenu>
          <AppMenu.Item title="Make Default" onPress={() => close(onMarkAsDefault)} />
          {isCard && <AppMenu.Item title="Delete" onPress={() => close(onDelete)} />}
        </AppMenu>
      )}
    >
      <View
        style={[
          styles.strip,
          { height: rpx(44), gap: rpx(10), paddingHorizontal: rpx(12), borderRadius: rpx(8) },
          style,
        ]}
      >
        {children ?? (
          <>
            {mode === 'select' && <SelectionMark isSelected={selected} />}
            {isCard ? <Picture imageUrl={method.card.imageUrl} /> : <ApplePayIcon size={rpx(25)} />}
            <Typography.Text
              semiBold
              size={rpx(12)}
              color={Colors.Black}
              numberOfLines={1}
              style={styles.label}
            >
              {isCard ? `${method.card.type} (****${method.card.last4digits})` : 'Use Apple Pay'}
            </Typography.Text>
            {isDefault && <DefaultBadge />}
            {needsVerification && <VerifyBadge />}
          </>
        )}
      </View>
    </AppHoldItem>
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.White,
    ...(Platform.OS === 'web'
      ? { boxShadow: '0px 0px 3px rgba(0, 0, 0, 0.2)' }
      : { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.Gray4 }),
  },
  label: { flex: 1 },
});
