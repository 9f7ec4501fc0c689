import type { StyleProp, ViewStyle } from 'react-native';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { UtilCell } from '@/components/listings/UtilCell';
import { useTheme } from '@/components/look/useTheme';
import { useNavigateToEditListingDetail } from '@/flows/catalog/useNavigateToEditListingDetail';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { reportNewListingPage } from './editorPageViews';
import { PlusIcon } from './icons';

interface WiredAddNewListingCellProps {
  size: number;
  style?: StyleProp<ViewStyle>;
}

export const WiredAddNewListingCell = ({ size, style }: WiredAddNewListingCellProps) => {
  const { primaryDarkColor } = useTheme().colors;
  const { listingFirestoreHelper } = useServiceFactory();
  const liveStreamId = useLiveStreamIdDangerously();
  const openEditor = useNavigateToEditListingDetail();
  const create = () =>
    openEditor({
      type: 'new',
      onCreate: async (listing, close) => {
        await listingFirestoreHelper.createLiveStreamListing(liveStreamId, requireUserId(), listing);
        close();
      },
      onPageViewed: reportNewListingPage,
    });
  return (
    <UtilCell
      size={size}
      style={style}
      title="Create New"
      content={<PlusIcon size={36} fill={primaryDarkColor} />}
      onPress={create}
    />
  );
};
