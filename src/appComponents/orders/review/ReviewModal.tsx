import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useOnBack } from '@/components/navigation/useOnBack';
import { MobileBottomPanel } from '@/components/sheets/MobileBottomPanel';
import { OnBottomSheetDismiss } from '@/components/sheets/OnBottomSheetDismiss';
import { SnapBottomSheet } from '@/components/sheets/SnapBottomSheet';
import type { ReviewContent, ReviewRequest } from '@/domain/order/ReviewRequest';
import { OrderReviewContent } from './OrderReviewContent';

interface ReviewModalProps extends ReviewRequest {
  /** Called once the sheet has disappeared, however it was closed. */
  onClose: () => void;
}

const ReviewModal = ({ order, message, onFinish, onClose }: ReviewModalProps) => {
  const room = useWindowDimensions().height - useSafeAreaInsets().top;
  const [visible, setVisible] = useState(true);
  const close = () => setVisible(false);
  useOnBack(close);
  const finish = (review: ReviewContent) => {
    onFinish?.(review);
    close();
  };
  return (
    <UserInterfaceIdiomProvider name="review" userInterfaceStyle="light">
      <MobileBottomPanel
        snapPoints={[0, Math.min(708, room - 20), room]}
        controls={
          <>
            <SnapBottomSheet to={visible ? 1 : 0} />
            <OnBottomSheetDismiss onDismiss={onClose} />
          </>
        }
      >
        <OrderReviewContent order={order} message={message} onFinish={finish} onClose={close} />
      </MobileBottomPanel>
    </UserInterfaceIdiomProvider>
  );
};
export default ReviewModal;
