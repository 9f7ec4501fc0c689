import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { useGetAppSellerApplicationStatus } from '@/appComponents/sellerApplication/useGetAppSellerApplicationStatus';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { Section } from '@/flows/ownPage/sections/Section';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { KXTips, type Tip } from './KXTips';

const tips: Tip[] = [{ id: 'become-a-seller', content: 'Become a Seller' }];

/** Invites users to become sellers, unless their application is pending or approved. */
export const BuyerTips = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { push } = useAppModalNavigation();
  const status = useGetAppSellerApplicationStatus();
  const [closedAt, setClosedAt] = useState<typeof status>();
  // Most users get the tip, so its space is reserved while the status loads.
  if (status === undefined) return <View style={[{ height: rpx(42) }, style]} />;
  if (status === closedAt || (status !== null && status !== ApplicationStatus.Rejected)) return null;
  const open = () => {
    AnalyticEvents.default.userSettingsSellerApplicationMenuPressed();
    push('becomeASeller');
  };
  return (
    <Section style={style}>
      <KXTips sources={tips} onPress={open} onClose={() => setClosedAt(status)} />
    </Section>
  );
};
