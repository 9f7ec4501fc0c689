import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { usePurchaseScreenSafeAreaInsets } from '@/appComponents/showSheet/usePurchaseScreenSafeAreaInsets';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { BackArrowIcon } from '@/components/buttons/BackArrowIcon';
import { Button } from '@/components/buttons/Button';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { useNavBack } from '@/components/navigation/useNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';
import { PurchaseSuccessOrderInfo } from '@/flows/purchase/summary/PurchaseSuccessOrderInfo';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { errorMessage } from '@/services/errors/errorMessage';
import { CelebrationPicture } from './drawings';
import { Highlight } from './highlighting';
import type { PurchaseSuccessParams } from './PurchaseSuccessParams';
import { usePurchaseResultScale } from './usePurchaseResultScale';
import { WiredAllowNotifications } from './WiredAllowNotifications';

interface DoneProps {
  type?: PurchaseSuccessParams['type'];
  order?: CreatedOrder;
  title?: string;
}
export interface PurchaseResultProps extends Pick<DoneProps, 'type' | 'order'> {
  title?: string;
  /** An emoji, or a drawing. */
  icon?: ReactNode;
  iconStyle?: StyleProp<ViewStyle>;
  /** If set, the page reports a failure instead of a success. */
  error?: unknown;
  /** Replaces the title, and explains that nothing new was ordered. */
  isFromEarlierTry?: boolean;
  children?: ReactNode;
  orderInfo?: boolean;
  isPickup?: boolean;
  extra?: ReactNode;
  backButton?: boolean;
  onBackPress?: () => void;
  style?: StyleProp<ViewStyle>;
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  footerShadow?: boolean;
}

const earlierTry =
  'Your earlier try had gone through, so nothing was ordered or charged again. If you want one more, please order again.';

const messageOf = (error: unknown) => {
  if (typeof error === 'string') return error;
  const isRecord = typeof error === 'object' && error !== null;
  return isRecord && 'message' in error
    ? errorMessage(error)
    : 'An error occurred while placing order for you!';
};

const TextContent = ({ style, ...text }: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  const scale = usePurchaseResultScale();
  return (
    <Typography.Text
      medium
      size={rpx(14)}
      lineHeight={rpx(21)}
      letterSpacing={rpx(-0.28)}
      align="center"
      color={Colors.Gray7}
      style={[{ marginHorizontal: rpx(15) * scale, marginVertical: rpx(10) * scale }, style]}
      {...text}
    />
  );
};

const Done = ({ type, order, title = 'Done' }: DoneProps) => {
  const finish = useFinishPurchaseFlow();
  const { displayFollowSellerUpSell$ } = useShowCaseContext();
  const onPress = () => {
    finish();
    if (type === 'purchased' && order?.isFirstPurchaseFromSeller && order.sellerId)
      displayFollowSellerUpSell$.next(order.sellerId);
  };
  return <Button title={title} onPress={onPress} />;
};

const BackButton = ({ onPress }: { onPress?: () => void }) => {
  const { rpx } = useResponsiveContext();
  const navBack = useNavBack();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Back"
      hitSlop={8}
      onPress={onPress ?? navBack}
      style={[styles.back, { top: rpx(16), left: rpx(16) }]}
    >
      <BackArrowIcon size={rpx(28)} fill={Colors.Black} />
    </TouchableOpacity>
  );
};

/** The common layout of the pages that end a purchase, or something similar. */
export const PurchaseResult = ({
  type,
  order,
  error,
  isFromEarlierTry = false,
  title = error === undefined ? 'Hooray!!' : 'Oops!',
  icon = error === undefined ? <CelebrationPicture /> : '⚠\uFE0F',
  iconStyle,
  children = error !== undefined && <TextContent>{messageOf(error)}</TextContent>,
  orderInfo = true,
  isPickup = false,
  extra,
  backButton = false,
  onBackPress,
  style,
  footer = <Done type={type} order={order} />,
  footerStyle,
  footerShadow,
}: PurchaseResultProps) => {
  const { rpx } = useResponsiveContext();
  const scale = usePurchaseResultScale();
  const { top } = usePurchaseScreenSafeAreaInsets();
  const { primaryDarkColor } = useTheme().colors;
  return (
    <UserInterfaceIdiomProvider name="purchase-success" userInterfaceStyle="light">
      <View style={styles.page}>
        <PanelScrollView
          style={styles.filling}
          contentContainerStyle={[{ paddingTop: top, paddingBottom: rpx(20) }, style]}
        >
          <Typography.Text
            bold
            align="center"
            size={rpx(32) * scale}
            lineHeight={rpx(40) * scale}
            color={primaryDarkColor}
            style={{ marginTop: rpx(20) * scale + (backButton ? rpx(10) : 0) }}
          >
            {isFromEarlierTry ? 'Already ordered' : title}
          </Typography.Text>
          <View style={[styles.icon, { marginTop: rpx(10) * scale }, iconStyle]}>
            {isValidElement(icon) ? (
              icon
            ) : (
              <Typography.Text size={rpx(84) * scale} lineHeight={rpx(104) * scale} align="center">
                {icon}
              </Typography.Text>
            )}
          </View>
          {isFromEarlierTry && (
            <TextContent bold color={Colors.Black}>
              {earlierTry}
            </TextContent>
          )}
          {children}
          {order && orderInfo && (
            <PurchaseSuccessOrderInfo order={order} isPickUp={isPickup} style={{ marginTop: rpx(10) }} />
          )}
          {extra}
        </PanelScrollView>
        <PanelBottomView
          style={[styles.footer, { gap: rpx(10) }, footerShadow && styles.shadow, footerStyle]}
        >
          {footer}
          <SecondPressGuard />
        </PanelBottomView>
        {backButton && <BackButton onPress={onBackPress} />}
      </View>
    </UserInterfaceIdiomProvider>
  );
};

PurchaseResult.TextContent = TextContent;
PurchaseResult.Highlight = Highlight;
PurchaseResult.Done = Done;
PurchaseResult.WiredAllowNotifications = WiredAllowNotifications;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  filling: { flex: 1 },
  icon: { alignItems: 'center' },
  footer: { backgroundColor: Colors.White },
  shadow: { boxShadow: '0px -3px 6px rgba(0, 0, 0, 0.06)' },
  back: { position: 'absolute' },
});
