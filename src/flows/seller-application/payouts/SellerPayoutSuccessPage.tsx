import { Button } from '@/components/buttons/Button';
import { useOnceRead } from '@/components/navigation/useOnceRead';
import { PurchaseResult } from '@/flows/purchase/result/PurchaseResult';
import { type PayoutParamList, usePayoutNavigation } from './PayoutParamList';

const SellerPayoutSuccessPage = ({
  isFromEarlierTry,
  onSeen,
}: NonNullable<PayoutParamList['_payout_success']>) => {
  useOnceRead(() => onSeen?.());
  const navigation = usePayoutNavigation();
  return (
    <PurchaseResult
      title="Withdraw"
      icon="💰"
      footer={<Button title="Done" onPress={() => navigation.popToTop()} />}
    >
      <PurchaseResult.TextContent>Withdraw submitted</PurchaseResult.TextContent>
      {isFromEarlierTry && (
        <PurchaseResult.TextContent>
          Your earlier try had gone through, so you have withdrawn only once.
        </PurchaseResult.TextContent>
      )}
    </PurchaseResult>
  );
};
export default SellerPayoutSuccessPage;
