import type { SendItemConfirmationParams } from '@/flows/showcase/sendItem/SendItemParams';
import { SendItemConfirmationPageContent } from './SendItemConfirmationPageContent';

const SendItemConfirmationPage = ({ receiver, orderFees, ...item }: SendItemConfirmationParams) => (
  <SendItemConfirmationPageContent
    {...item}
    variantId={item.variantId}
    target={receiver}
    breakDowns={[
      { title: 'Subtotal', number: orderFees.subtotal },
      { title: 'Shipping Estimate', number: orderFees.shippingFee },
      { title: 'Total', number: orderFees.total, strong: true },
    ]}
  />
);
export default SendItemConfirmationPage;
