import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { CreateTippingOrderDto } from '@/api/models/money';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { PurchasePreviewPaymentsCell } from '@/appComponents/payment/PurchasePreviewPaymentsCell';
import { useDefaultPaymentMethod } from '@/appComponents/payment/useDefaultPaymentMethod';
import { useRequireVerification } from '@/appComponents/payment/useRequireVerification';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { LoadableButton, type LoadableButtonProps } from '@/components/buttons/LoadableButton';
import { useIfFormsSaved } from '@/components/forms/unsavedForms';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { Typography } from '@/components/look/Typography';
import { useLoadAhead } from '@/components/navigation/useLoadAhead';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import { showInfo } from '@/domain/show/showInfo';
import { PreviewSectionTitle } from '@/flows/purchase/preview/PreviewSectionTitle';
import { PriceRow } from '@/flows/purchase/product/PriceRow';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { useReplaceFromHere } from '@/flows/purchase/useReplaceFromHere';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { sendTipOnce } from './sendTipOnce';
import { useCurrentTipJar } from './useCurrentTipJar';

const ConfirmButton = ({ onPress, ...button }: LoadableButtonProps & { onPress: () => unknown }) => (
  <LoadableButton {...button} onPress={useIfFormsSaved(onPress)}>
    Confirm
  </LoadableButton>
);

/** Takes a tip by card. Apple Pay is never chosen here: nothing on this page would authorise it. */
const TipJarPurchasePage = ({ quantity }: { quantity: number }) => {
  const { rpx } = useResponsiveContext();
  const liveStreamId = useLiveStreamIdDangerously();
  const { seller, isActive } = showInfo(useCurrentShow());
  const tipJar = useCurrentTipJar();
  const tipperId = useCurrentUserId();
  const replaceFromHere = useReplaceFromHere();
  const { tippingOrder } = useServiceFactory();
  const defaultPayment = useDefaultPaymentMethod(tipperId, false);
  const [payment = defaultPayment, setPayment] = useState<PaymentMethod>();
  const requireVerification = useRequireVerification();
  useLoadAhead(() => import('./TipJarSuccessPage'));

  const { loading, onPromise: confirm } = useOnPromise(async () => {
    if (!tipJar || !seller || !tipperId || payment?.type !== 'creditCard') return;
    const createTippingOrderDto: CreateTippingOrderDto = {
      tipId: tipJar.id,
      source: { type: 'liveStream', liveStreamId },
      paymentType: 'credit',
      paymentMethodId: payment.card.stripePaymentMethodId ?? undefined,
      tipperId,
      recipientId: seller.id,
      total: quantity,
    };
    const { isFromEarlierTry, onSeen } = await sendTipOnce(createTippingOrderDto, () =>
      tippingOrder.tippingOrderApiControllerCreateOrder({ createTippingOrderDto }),
    );
    replaceFromHere('_tipJarSuccess', { hadGoneThrough: isFromEarlierTry, onSeen });
  });
  // A show that is over takes no more tips, and its "show is over" page opens only after this page has closed.
  const isTooLate = !isActive && !loading;
  const finish = useFinishPurchaseFlow();
  useFocusEffect(
    useCallback(() => {
      if (isTooLate) finish();
    }, [isTooLate, finish]),
  );
  const total = `$${quantity}.00`;
  return (
    <PanelScrollViewProvider>
      <PanelScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={{ padding: rpx(15), gap: rpx(6) }}
      >
        <View style={[styles.product, { padding: rpx(14), gap: rpx(14), borderRadius: rpx(10) }]}>
          <View style={styles.shadow}>
            <Image source={require('./assets/tipJar.png')} style={styles.picture} />
          </View>
          <Typography.Text semiBold style={styles.name}>
            Tip Jar
          </Typography.Text>
          <Typography.Text semiBold>{total}</Typography.Text>
        </View>
        <PreviewSectionTitle>PAYMENT METHOD</PreviewSectionTitle>
        <PurchasePreviewPaymentsCell
          includeApplePay={false}
          payment={payment}
          setPayment={setPayment}
          needVerification={Boolean(payment && requireVerification(payment))}
        />
      </PanelScrollView>
      <PanelBottomView style={[styles.bar, { gap: rpx(12) }]}>
        <PriceRow bold title="Total" subtitle={total} />
        <ConfirmButton
          loading={loading}
          disabled={loading || payment?.type !== 'creditCard'}
          onPress={confirm}
        />
        <SecondPressGuard />
      </PanelBottomView>
    </PanelScrollViewProvider>
  );
};
export default TipJarPurchasePage;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.LayoutBG },
  product: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.White },
  shadow: { borderRadius: 12, ...Shadow1Style },
  picture: { width: 60, height: 60, borderRadius: 12 },
  name: { flex: 1 },
  bar: { backgroundColor: Colors.White },
});
