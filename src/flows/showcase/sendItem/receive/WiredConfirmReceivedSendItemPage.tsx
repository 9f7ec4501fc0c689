import { useStore } from '@/appComponents/currentShow/useStore';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { ConfirmReceivedSendItemPageContent } from './ConfirmReceivedSendItemPageContent';
import { useAnswerSendItem } from './useAnswerSendItem';

const WiredConfirmReceivedSendItemPage = ({ sendItem }: { sendItem: SendItem }) => {
  const { fromUserId, listing, variantId } = sendItem;
  const storeFront = useStore(fromUserId, null);
  const answers = useAnswerSendItem(sendItem, 'push');
  return (
    storeFront && (
      <ConfirmReceivedSendItemPageContent
        {...answers}
        listing={listing}
        variantId={variantId}
        storeFront={storeFront}
      />
    )
  );
};
export default WiredConfirmReceivedSendItemPage;
