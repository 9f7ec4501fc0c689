import { View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { Panel } from '@/components/sheets/Panel';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { type PayoutParamList, usePayoutNavigation } from './PayoutParamList';
import { useWithdraw } from './useWithdraw';

const SellerPayoutConfirmationPage = ({ amount, note }: PayoutParamList['_payout_confirmation']) => {
  const { rpx } = useResponsiveContext();
  const navigation = usePayoutNavigation();
  const { payoutMethodBank: bank } = useCurrentUserPrivateProfile() ?? {};
  const withdraw = useWithdraw();
  const { loading, onPromise: confirm } = useOnPromise(async () => {
    const { isFromEarlierTry, onSeen } = await withdraw(amount, note);
    navigation.replace('_payout_success', { isFromEarlierTry, onSeen });
  });
  const facts = {
    'Payout to': [bank?.firstName, bank?.lastName].join(' '),
    'Account Number': bank?.accountNumber,
    'Routing Number': bank?.routingNumber,
    'Withdraw amount': priceFormatter.format(amount),
  };
  return (
    <Panel
      bar={
        <>
          <Button title="Confirm" loading={loading} onPress={confirm} />
          <SecondPressGuard />
        </>
      }
    >
      {Object.entries(facts).map(([label, value]) => (
        <View key={label} style={{ marginBottom: rpx(20), gap: rpx(4) }}>
          <Typography.Label color={Colors.Gray7}>{label}</Typography.Label>
          <Typography.H3>{value}</Typography.H3>
        </View>
      ))}
    </Panel>
  );
};
export default SellerPayoutConfirmationPage;
