import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { SoldOutPicture } from './drawings';
import { highlighting } from './highlighting';
import { PurchaseResult } from './PurchaseResult';

const PurchaseSoldOutPageContent = ({ error }: { error: unknown }) => {
  const { rpx } = useResponsiveContext();
  return (
    <PurchaseResult error={error ?? null} backButton icon={<SoldOutPicture size={rpx(140)} />}>
      <PurchaseResult.TextContent>{highlighting`You've got great taste!`}</PurchaseResult.TextContent>
      <PurchaseResult.TextContent>
        {highlighting`This item is popular and has just sold out.`}
      </PurchaseResult.TextContent>
    </PurchaseResult>
  );
};
export default PurchaseSoldOutPageContent;
