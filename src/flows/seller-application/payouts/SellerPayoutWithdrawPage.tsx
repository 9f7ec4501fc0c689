import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { Panel } from '@/components/sheets/Panel';
import { joinThousands } from '@/domain/basics/joinThousands';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { config } from '@/services/environment';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';
import { Balance } from './Balance';
import { usePayoutNavigation } from './PayoutParamList';
import { withDollarSign, withdrawalOf } from './withdrawal';

const PendingTaxConfirmationNotice = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Label semiBold size={rpx(11)} align="center" color={Colors.Gray7} mb={rpx(12)}>
      {`You can't withdraw money until you confirm your tax ID, please go to seller dashboard on ${config.sellerDashboardUrl} to confirm your tax ID`}
    </Typography.Label>
  );
};

const SellerPayoutWithdrawPage = () => {
  const { rpx } = useResponsiveContext();
  const navigation = usePayoutNavigation();
  const seller = useCurrentUserReadonlyProfile();
  const [text, setText] = useState('');
  const [note, setNote] = useState('');
  usePageViewTracking((events) => events.payoutWithdrawPageViewed());
  const { amount, title, isAllowed } = withdrawalOf(text, seller);
  const goOn = () => {
    AnalyticEvents.default.sellerSettingsPayoutWithdraw({
      allOrNothing: amount === seller?.withdrawableBalance,
    });
    navigation.push('_payout_confirmation', { amount, note: note || undefined });
  };
  return (
    <Panel
      bar={
        <>
          {seller?.taxIDConfirmed !== true && <PendingTaxConfirmationNotice />}
          <Button title={title} disabled={!isAllowed} onPress={goOn} />
        </>
      }
    >
      <Balance title="Available balance" amount={seller?.withdrawableBalance} />
      <View style={{ marginTop: rpx(24), gap: rpx(12) }}>
        <Typography.SectionHeader role="heading">Withdraw Amount</Typography.SectionHeader>
        <Input
          aria-label="Withdraw Amount"
          placeholder="100"
          inputMode="decimal"
          value={text}
          onChangeText={(typed) => setText(withDollarSign(joinThousands(typed)))}
        />
        <Input multiline placeholder="Add description...(Optional)" value={note} onChangeText={setNote} />
      </View>
    </Panel>
  );
};
export default SellerPayoutWithdrawPage;
