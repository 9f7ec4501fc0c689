import { View } from 'react-native';
import { of } from 'rxjs';
import { useDefaultPaymentMethod } from '@/appComponents/payment/useDefaultPaymentMethod';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { Button } from '@/components/buttons/Button';
import { TableSection } from '@/components/cells/TableSection';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { defaultAddress$ } from '@/flows/purchase/context/defaultAddress$';
import { useObservable } from '@/services/observables/useObservable';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { currentUserId } from '@/services/session/currentUserId';
import { ShowControlsSettingsAddressCell } from './ShowControlsSettingsAddressCell';
import { ShowControlsSettingsPaymentsCell } from './ShowControlsSettingsPaymentsCell';
import {
  LikingBoltSettingCell,
  PurchaseAnimationsSettingCell,
  ShowControlsCommentsSettingCell,
} from './ShowSwitchCells';

/** The viewer's settings for this show, such as turning off animations, and their address and card for purchases. */
const AudienceSettingsPageContent = () => {
  const { rpx } = useResponsiveContext();
  const { pipCanvasRef } = useShowCaseContext();
  const uid = currentUserId();
  const address = useObservable(
    () => (uid ? defaultAddress$(uid) : of(undefined)),
    `show-controls=settings-address-${uid}`,
  );
  const payment = useDefaultPaymentMethod(uid, true);
  return (
    <View>
      <TableSection>
        <PurchaseAnimationsSettingCell />
        <LikingBoltSettingCell />
        <ShowControlsCommentsSettingCell />
      </TableSection>
      <View style={{ gap: rpx(10), paddingVertical: rpx(3), paddingHorizontal: rpx(20) }}>
        <ShowControlsSettingsAddressCell address={address} />
        <ShowControlsSettingsPaymentsCell payment={payment} />
        {featureFlags.enablePiPMode && pipCanvasRef.current && (
          <Button
            title="Start Picture in Picture"
            onPress={() => pipCanvasRef.current?.startPictureInPicture()}
          />
        )}
      </View>
    </View>
  );
};
export default AudienceSettingsPageContent;
