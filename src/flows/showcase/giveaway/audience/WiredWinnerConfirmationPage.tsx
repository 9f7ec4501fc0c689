import { useStore } from '@/appComponents/currentShow/useStore';
import { AngularGradientButton } from '@/components/buttons/AngularGradientButton';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { ConfirmReceivedSendItemPageContent } from '@/flows/showcase/sendItem/receive/ConfirmReceivedSendItemPageContent';
import { useAnswerSendItem } from '@/flows/showcase/sendItem/receive/useAnswerSendItem';

/** Lets the winner accept or decline the prize. */
const WiredWinnerConfirmationPage = ({ giveawaySendItem: prize }: { giveawaySendItem: SendItem }) => {
  const storeFront = useStore(prize.fromUserId, null);
  const listing = { ...prize.listing, discountPrice: prize.price };
  const answers = useAnswerSendItem({ ...prize, listing }, 'replace');
  return (
    storeFront && (
      <ConfirmReceivedSendItemPageContent
        {...answers}
        listing={listing}
        storeFront={storeFront}
        AcceptVariant={AngularGradientButton}
      />
    )
  );
};
export default WiredWinnerConfirmationPage;
