import { BackButton } from '@/components/modals/PurchaseModalNavBar';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

/** Who doesn't want to pass the gate leaves the show behind it too. */
export const LeaveGateButton = () => {
  const navigation = useRootNavigation();
  return <BackButton onBack={() => navigation.popToTop()} />;
};
