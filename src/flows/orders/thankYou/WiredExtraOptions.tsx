import { ExtraOptions } from '@/flows/orders/videos/ExtraOptions';
import { cloud } from '@/services/cloud';

export const WiredExtraOptions = ({ messageId }: { messageId: string }) => (
  <ExtraOptions
    label="What to do with this thank-you"
    onDelete={() => cloud.functions.httpsCallable('message-deleteMessage')({ target: messageId })}
  />
);
