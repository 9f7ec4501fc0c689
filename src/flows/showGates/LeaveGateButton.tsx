import { BackButton } from '@/components/modals/PurchaseModalNavBar';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

/** Leaves the gate together with the show behind it. */
export const LeaveGateButton = () => {
  const navigation = useRootNavigation();
  return <BackButton onBack={() => navigation.popToTop()} />;
};
