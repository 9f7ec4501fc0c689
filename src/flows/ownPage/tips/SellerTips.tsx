import type { StoreFrontContextValue } from '@/appComponents/storefront/StoreFrontContext';
import { useStoreFrontNavigation } from '@/components/navigation/useStoreFrontNavigation';
import { Section } from '@/flows/ownPage/sections/Section';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { KXTips } from './KXTips';
import { kNewOrdersTip } from './kNewOrdersTip';

type SellerTipsProps = Pick<StoreFrontContextValue, 'newOrderCount' | 'closedTips$'>;

/** What waits for the seller. */
export const SellerTips = ({ newOrderCount, closedTips$ }: SellerTipsProps) => {
  const navigation = useStoreFrontNavigation();
  const [closedTips, setClosedTips] = useBehaviorSubject(closedTips$);
  const hasOrdersTab = navigation.getState().routeNames.includes('orders');
  if (!hasOrdersTab || !newOrderCount || closedTips.includes(kNewOrdersTip)) return null;
  const close = () => setClosedTips((closed) => [...closed, kNewOrdersTip]);
  const open = () => {
    navigation.navigate('orders');
    close();
  };
  return (
    <Section>
      <KXTips
        sources={[{ id: kNewOrdersTip, content: `You have ${newOrderCount} new orders` }]}
        onPress={open}
        onClose={close}
      />
    </Section>
  );
};
