import { Button } from '@/components/buttons/Button';
import { PurchaseResult } from '@/flows/purchase/result/PurchaseResult';
import { usePayoutNavigation } from './PayoutParamList';

const SellerPayoutSuccessPage = () => {
  const navigation = usePayoutNavigation();
  return (
    <PurchaseResult
      title="Withdraw"
      icon="💰"
      footer={<Button title="Done" onPress={() => navigation.popToTop()} />}
    >
      <PurchaseResult.TextContent>Withdraw submitted</PurchaseResult.TextContent>
    </PurchaseResult>
  );
};
export default SellerPayoutSuccessPage;
