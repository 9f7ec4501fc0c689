import { useCreateRovanta } from '@/appComponents/rovanta/useCreateRovanta';
import type { StoreFrontContextValue } from '@/appComponents/storefront/StoreFrontContext';
import { Colors } from '@/components/look/Colors';
import { useStoreFrontNavigation } from '@/components/navigation/useStoreFrontNavigation';
import { Section } from '@/flows/ownPage/sections/Section';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { KXTips, type Tip } from './KXTips';
import { kNewOrdersTip } from './kNewOrdersTip';

type SellerTipsProps = Pick<
  StoreFrontContextValue,
  'isRovantaConnectionsActive' | 'newOrderCount' | 'closedTips$'
>;

const expiredConnectionsTip: Tip = {
  id: 'rovanta-connections',
  title: 'Rovanta Notice',
  content: 'Your rovanta connections have expired. Click to setup the connections again.',
  style: { backgroundColor: '#e14f3f' },
  textStyle: { color: Colors.White },
};

/** Notices about new orders and expired rovanta connections. */
export const SellerTips = ({ isRovantaConnectionsActive, newOrderCount, closedTips$ }: SellerTipsProps) => {
  const navigation = useStoreFrontNavigation();
  const setupRovanta = useCreateRovanta(true);
  const [closedTips, setClosedTips] = useBehaviorSubject(closedTips$);
  const tips: Tip[] = [
    ...(isRovantaConnectionsActive === false ? [expiredConnectionsTip] : []),
    ...(newOrderCount ? [{ id: kNewOrdersTip, content: `You have ${newOrderCount} new orders` }] : []),
  ].filter(({ id }) => !closedTips.includes(id));
  if (!tips.length) return null;

  const close = ({ id }: Tip) => setClosedTips((closed) => [...closed, id]);
  const open = (tip: Tip) => {
    if (tip.id !== kNewOrdersTip) return void setupRovanta();
    navigation.navigate('orders');
    close(tip);
  };
  return (
    <Section>
      <KXTips sources={tips} onPress={open} onClose={close} />
    </Section>
  );
};
