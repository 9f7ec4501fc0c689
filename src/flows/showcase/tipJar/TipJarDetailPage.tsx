import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWithLogin } from '@/appComponents/login/useWithLogin';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { Button } from '@/components/buttons/Button';
import { CircleButtonStepper } from '@/components/buttons/CircleButtonStepper';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { isTipAmount, kTipRange } from '@/domain/tips/TipJar';
import { TipJarPageFrame } from './TipJarPageFrame';
import { useCurrentTipJar } from './useCurrentTipJar';

/** Lets the viewer choose the amount of a tip. */
const TipJarDetailPage = () => {
  const navigation = useShowCaseActionScreensNavigation();
  const description = useCurrentTipJar()?.description;
  const [quantity, setQuantity] = useState(kTipRange.min);
  const goToPayment = useWithLogin(() => navigation.push('_tipJarPurchase', { quantity }));
  return (
    <TipJarPageFrame
      button={<Button title={`Tip $${quantity}`} disabled={!isTipAmount(quantity)} onPress={goToPayment} />}
    >
      <View style={styles.row}>
        <Typography.H2 role="heading">Tip Jar</Typography.H2>
        <CircleButtonStepper {...kTipRange} current={quantity} onChange={setQuantity} />
      </View>
      {!!description && <Typography.Body color={Colors.Gray2}>{description}</Typography.Body>}
    </TipJarPageFrame>
  );
};
export default TipJarDetailPage;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
