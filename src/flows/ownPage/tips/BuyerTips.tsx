import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { useGetAppSellerApplicationStatus } from '@/appComponents/sellerApplication/useGetAppSellerApplicationStatus';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { Section } from '@/flows/ownPage/sections/Section';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useWatchValue } from '@/services/async/useWatchValue';
import { KXTips, type Tip } from './KXTips';

const becomeASeller: Tip = { id: 'become-a-seller', content: 'Become a Seller' };

/** Invites whoever has not applied to sell, or was turned down. */
export const BuyerTips = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { push } = useAppModalNavigation();
  const status = useGetAppSellerApplicationStatus();
  const [tips, setTips] = useState<Tip[]>([]);
  useWatchValue(status, (_, current) =>
    setTips(current === null || current === ApplicationStatus.Rejected ? [becomeASeller] : []),
  );
  if (!tips.length) return null;
  const open = () => {
    AnalyticEvents.default.userSettingsSellerApplicationMenuPressed();
    push('becomeASeller');
  };
  return (
    <Section style={style}>
      <KXTips
        sources={tips}
        onPress={open}
        onClose={({ content }) => setTips(tips.filter((tip) => tip.content !== content))}
      />
    </Section>
  );
};
