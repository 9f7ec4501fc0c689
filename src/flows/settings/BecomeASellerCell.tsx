import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { useGetAppSellerApplicationStatus } from '@/appComponents/sellerApplication/useGetAppSellerApplicationStatus';
import { TableCell } from '@/components/cells/TableCell';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

const standings = {
  [ApplicationStatus.Submitted]: { subtitle: 'Submitted', color: Colors.Purple },
  [ApplicationStatus.Approved]: { subtitle: 'Approved', color: Colors.Green },
  [ApplicationStatus.Rejected]: { subtitle: 'Rejected', color: Colors.Red },
};

/** Opens the application to become a seller, and shows its status once it is submitted. */
export const BecomeASellerCell = () => {
  const { rpx } = useResponsiveContext();
  const { push } = useAppModalNavigation();
  const status = useGetAppSellerApplicationStatus();
  const standing = status ? standings[status] : undefined;
  const open = () => {
    AnalyticEvents.default.userSettingsSellerApplicationMenuPressed();
    push('becomeASeller');
  };
  return (
    <TableCell
      title="Become a Seller"
      subtitle={standing?.subtitle}
      subTitleStyle={{ color: standing?.color, fontSize: rpx(12) }}
      disabled={status === ApplicationStatus.Submitted || status === ApplicationStatus.Approved}
      onPress={open}
    />
  );
};
